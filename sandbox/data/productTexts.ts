type Details = {
  /** A sentence of the long description, as HTML text. */
  about: string
  /** A row of the specifications. */
  fact: [label: string, value: string]
}

// biome-ignore format: one category a line
const table: [category: string, about: string, label: string, value: string][] = [
  ['drinks', 'Best served cold, and recycle the pack when it&rsquo;s empty.', 'Storage', 'Refrigerate after opening'],
  ['coffee-tea', 'Packed right after roasting &amp; blending, so the first cup smells as good as the last.', 'Storage', 'Cool &amp; dry place'],
  ['canned', 'Keeps for months in the pantry and is ready when you are.', 'Storage', 'Refrigerate after opening'],
  ['breakfast', 'Made for busy mornings: a bowl, a spoon &amp; you&rsquo;re set.', 'Storage', 'Close tightly after opening'],
  ['baking', 'A staple for biscuits, birthdays &amp; bake sales.', 'Storage', 'Cool &amp; dry place'],
  ['dairy-frozen', 'Kept cold all the way to your store. Sold in store only.', 'Storage', 'Keep refrigerated or frozen'],
  ['chips', 'Cooked in small batches and sealed for crunch.', 'Serving', 'About 8 servings per bag'],
  ['cookies', 'Baked golden, then packed while they&rsquo;re fresh.', 'Serving', 'About 10 servings per pack'],
  ['candy', 'A little something for the checkout, the car &amp; the couch.', 'Storage', 'Below 75&deg;F'],
  ['nuts', 'A good source of crunch between meals.', 'Storage', 'Reseal after opening'],
  ['cleaning', 'Works on counters, sinks &amp; tile. Test on a hidden spot first.', 'Safety', 'Keep out of reach of children'],
  ['laundry', 'Safe for standard &amp; high-efficiency washers.', 'Safety', 'Keep out of reach of children'],
  ['cleaning-tools', 'Built to be used every day &amp; rinsed clean in a minute.', 'Care', 'Rinse and air-dry'],
  ['paper', 'Made with fiber from responsibly managed forests.', 'Material', 'Paper'],
  ['storage', 'Fits standard shelves &amp; closets.', 'Material', 'BPA-free plastic, steel or fiber'],
  ['kitchen', 'Made for weeknights and second helpings.', 'Care', 'Dishwasher safe, top rack'],
  ['decor', 'Adds a finishing touch to a shelf, desk or mantel.', 'Care', 'Wipe with a dry cloth'],
  ['bed-bath', 'Gets softer with every wash.', 'Care', 'Machine wash warm &amp; tumble dry low'],
  ['hair', 'Free of parabens &amp; dyes, and never tested on animals.', 'Hair type', 'All hair types'],
  ['skin', 'Dermatologist reviewed and kind to sensitive skin.', 'Skin type', 'All skin types'],
  ['oral', 'Use twice a day, for two minutes each time.', 'Age', '6 years &amp; up'],
  ['medicine', 'Read the label and follow the directions. Ask your doctor if you&rsquo;re unsure.', 'Safety', 'Keep out of reach of children'],
  ['cosmetics', 'Goes on smooth and comes off easily at night.', 'Finish', 'Long-wearing'],
  ['dog', 'Picked by dogs, approved by their people.', 'Pet', 'Dogs of all sizes'],
  ['cat', 'Tested by very serious cats.', 'Pet', 'Cats 1 year &amp; up'],
  ['diapers', 'Gentle on new skin and free of harsh additives.', 'Skin type', 'Sensitive'],
  ['feeding', 'Easy to clean and made without BPA.', 'Age', '6 months &amp; up'],
  ['plush', 'Super soft, with stitched eyes that won&rsquo;t come off.', 'Age', '18 months &amp; up'],
  ['games', 'An evening without screens for the whole family.', 'Age', '5 years &amp; up'],
  ['vehicles', 'Sturdy enough for stairs, sandboxes &amp; little brothers.', 'Age', '3 years &amp; up'],
  ['outdoor-toys', 'Take it to the park, the beach or the driveway.', 'Age', '3 years &amp; up'],
  ['holiday', 'Turns any corner of the house merry &amp; bright.', 'Use', 'Indoors'],
  ['harvest', 'Warm colors for the cooler half of the year.', 'Use', 'Indoors &amp; covered porches'],
  ['summer', 'For long days, late suppers &amp; wet hair.', 'Use', 'Outdoors'],
  ['balloons', 'Everything for the party, nothing over budget.', 'Safety', 'Adult supervision required'],
  ['tableware', 'Mix &amp; match with the rest of the party line.', 'Use', 'Single use'],
  ['gift-wrap', 'Looks like you planned ahead.', 'Material', 'Paper &amp; ribbon'],
  ['chargers', 'Tested for safe, steady charging.', 'Warranty', '1 year'],
  ['audio', 'Clear sound at a small price.', 'Warranty', '1 year'],
  ['batteries', 'Keep a spare pack in the kitchen drawer.', 'Warranty', '90 days'],
  ['socks', 'Knit to stay up and stay soft.', 'Care', 'Machine wash cold'],
  ['tops', 'Pre-shrunk, so the size you buy is the size you keep.', 'Care', 'Machine wash cold'],
  ['accessories', 'A small thing that saves the day.', 'Care', 'Spot clean'],
  ['writing', 'On every teacher&rsquo;s list, in every junk drawer.', 'Age', '3 years &amp; up'],
  ['paper-school', 'Ready for school, the office &amp; grocery lists.', 'Material', 'Acid-free paper'],
  ['garden', 'For window boxes, flower beds &amp; small back yards.', 'Use', 'Outdoors'],
  ['porch', 'Made for porches, patios &amp; long evenings.', 'Use', 'Outdoors'],
]

export const productTexts: Record<string, Details> = Object.fromEntries(
  table.map(([category, about, label, value]) => [category, {about, fact: [label, value]}]),
)

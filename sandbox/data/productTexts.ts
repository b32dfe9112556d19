/**
 * Supplies the wording that products of one category share, as a lookup from category to a
 * sentence and a specification row. The table keeps each category on one line, and the export at
 * the end reshapes the lines into Details objects. toProduct in products.ts reads the entry of an
 * item's category, puts about after the tagline in the long description and shows fact among the
 * specifications. It escapes the tagline but inserts about and fact as they are, so an ampersand
 * or a curly apostrophe is written here as an entity, such as &amp; or &rsquo;.
 */
type Details = {
  /** A sentence of the long description, as HTML text. It must be true of each product in the category. */
  about: string
  /** A row of the specifications. */
  fact: [label: string, value: string]
}

// biome-ignore format: one category a line
const table: [category: string, about: string, label: string, value: string][] = [
  ['drinks', 'Chill it first, and recycle the pack when it&rsquo;s empty.', 'Storage', 'Cool &amp; dry place'],
  ['coffee-tea', 'Made for slow mornings &amp; short breaks.', 'Storage', 'Cool &amp; dry place'],
  ['canned', 'Keeps for months in the pantry and is ready when you are.', 'Storage', 'Cool &amp; dry place'],
  ['breakfast', 'For busy mornings &amp; slow Sundays.', 'Storage', 'Close tightly after opening'],
  ['baking', 'With one in the pantry, half the work is done.', 'Storage', 'Cool &amp; dry place'],
  ['dairy-frozen', 'Kept cold all the way to your store. Sold in store only.', 'Storage', 'Keep refrigerated or frozen'],
  ['chips', 'For the game, the party &amp; the couch.', 'Storage', 'Cool &amp; dry place'],
  ['cookies', 'Baked golden, then packed while they&rsquo;re fresh.', 'Storage', 'Cool &amp; dry place'],
  ['candy', 'A little something for the checkout, the car &amp; the couch.', 'Storage', 'Below 75&deg;F'],
  ['nuts', 'A good source of crunch between meals.', 'Storage', 'Cool &amp; dry place'],
  ['cleaning', 'Does its job, so you can get on with your day.', 'Safety', 'Keep out of reach of children'],
  ['laundry', 'For whites, colors &amp; everything in between.', 'Safety', 'Keep out of reach of children'],
  ['cleaning-tools', 'Made for everyday messes &amp; the big spring clean.', 'Use', 'Around the house'],
  ['paper', 'Made with fiber from responsibly managed forests.', 'Material', 'Paper'],
  ['storage', 'A place for everything, from the pantry to the closet.', 'Use', 'Indoors'],
  ['kitchen', 'Made for weeknights and second helpings.', 'Material', 'Safe for food'],
  ['decor', 'Adds a finishing touch to any room.', 'Use', 'Indoors'],
  ['bed-bath', 'Makes a small home feel like a good hotel.', 'Care', 'See the label'],
  ['hair', 'For good hair days, even on Mondays.', 'Use', 'Every day'],
  ['skin', 'Dermatologist reviewed and kind to sensitive skin.', 'Use', 'External use only'],
  ['oral', 'For fresh breath &amp; easy checkups.', 'Age', '6 years &amp; up'],
  ['medicine', 'Belongs in every medicine cabinet. Read the label before use.', 'Safety', 'Keep out of reach of children'],
  ['cosmetics', 'For quick mornings &amp; big evenings.', 'Use', 'External use only'],
  ['dog', 'Picked by dogs, approved by their people.', 'Pet', 'Dogs'],
  ['cat', 'Tested by very serious cats.', 'Pet', 'Cats'],
  ['diapers', 'Gentle on delicate skin and free of harsh additives.', 'Skin type', 'Sensitive'],
  ['feeding', 'For happy babies &amp; calmer parents.', 'Age', 'Babies &amp; toddlers'],
  ['plush', 'Super soft, with stitched eyes that won&rsquo;t come off.', 'Age', '18 months &amp; up'],
  ['games', 'An evening without screens for the whole family.', 'Use', 'Indoors'],
  ['vehicles', 'Sturdy enough for stairs, sandboxes &amp; little brothers.', 'Age', '3 years &amp; up'],
  ['outdoor-toys', 'Take it to the park, the beach or the driveway.', 'Age', '3 years &amp; up'],
  ['holiday', 'Turns any corner of the house merry &amp; bright.', 'Season', 'Winter'],
  ['harvest', 'Made for the cooler half of the year.', 'Season', 'Fall'],
  ['summer', 'For long days, late suppers &amp; wet hair.', 'Use', 'Outdoors'],
  ['balloons', 'Everything for the party, nothing over budget.', 'Safety', 'Adult supervision required'],
  ['tableware', 'Mix &amp; match with the rest of the party line.', 'Use', 'Single use'],
  ['gift-wrap', 'Looks like you planned ahead.', 'Use', 'Gifts &amp; greetings'],
  ['chargers', 'Tested on long days &amp; long drives.', 'Warranty', '1 year'],
  ['audio', 'Clear sound at a small price.', 'Warranty', '1 year'],
  ['batteries', 'Good to have in the house before the lights go out.', 'Warranty', '90 days'],
  ['socks', 'Soft from the first step.', 'Care', 'See the label'],
  ['tops', 'Pre-shrunk, so the size you buy is the size you keep.', 'Care', 'Machine wash cold'],
  ['accessories', 'A small thing that saves the day.', 'Care', 'Spot clean'],
  ['writing', 'On every teacher&rsquo;s list, in every junk drawer.', 'Age', '3 years &amp; up'],
  ['paper-school', 'Ready for school, the office &amp; the kitchen table.', 'Use', 'School &amp; office'],
  ['garden', 'For window boxes, flower beds &amp; small back yards.', 'Use', 'Outdoors'],
  ['porch', 'Made for porches, patios &amp; long evenings.', 'Use', 'Outdoors'],
]

/**
 * The line for audio becomes {about: 'Clear sound at a small price.', fact: ['Warranty', '1
 * year']} under the key audio. If a category had two lines, the later one would win without an
 * error. The Record type accepts any string as a key, so the compiler doesn't notice a category
 * without a line. toProduct destructures the entry for each catalogue item while products.ts
 * loads, and that would throw on undefined. A new category in the catalogue therefore needs its
 * line here first, spelled the same way.
 */
export const productTexts: Record<string, Details> = Object.fromEntries(
  table.map(([category, about, label, value]) => [category, {about, fact: [label, value]}]),
)

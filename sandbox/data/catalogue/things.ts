import type {CatalogueRow} from './row'

// biome-ignore format: one product a line
export const electronics: CatalogueRow[] = [
  [11101, 'chargers', 'Voltano', 'Braided USB-C Cable', '6 ft', 6, 'card', 'cable', 'green', 'Bends ten thousand times', {popularity: 89, badges: ['BESTSELLER']}],
  [11102, 'chargers', 'Voltano', 'Dual Wall Charger', '20 W', 10, 'card', 'charger', 'white', 'Half full in thirty minutes', {sale: 8}],
  [11103, 'chargers', 'Voltano', 'Power Bank', '10,000 mAh', 15, 'card', 'powerBank', 'charcoal', 'Two full charges in your pocket', {badges: ['TRENDING']}],
  [11104, 'chargers', 'Voltano', 'Car Phone Mount', '', 7, 'card', 'phone', 'blue', 'Clips to the vent, holds on bumps', {details: 'for air vents'}],
  [11105, 'audio', 'Hummable', 'Wired Earbuds', '', 5, 'card', 'earbuds', 'pink', 'With microphone and three tip sizes', {details: 'with mic', popularity: 74}],
  [11106, 'audio', 'Hummable', 'On-Ear Headphones', '', 15, 'tag', 'headphones', 'navy', 'Soft pads, thirty hours of music', {details: 'for travel', sale: 12, badges: ['NEW'], daysOld: 13}],
  [11107, 'audio', 'Hummable', 'Mini Speaker', '', 12, 'tag', 'speaker', 'teal', 'Small box, big porch sound', {details: 'without wires'}],
  [11108, 'batteries', 'Lumikin', 'AA Alkaline Batteries', '8 pack', 6, 'card', 'battery', 'amber', 'Ten years on the shelf', {sale: 5, popularity: 91, badges: ['BESTSELLER']}],
  [11109, 'batteries', 'Lumikin', 'AAA Alkaline Batteries', '8 pack', 6, 'card', 'battery', 'teal', 'For remotes that go missing'],
  [11110, 'batteries', 'Lumikin', '60 W LED Bulbs', '4 pack', 5.5, 'box', 'bulb', 'yellow', 'Soft white, thirteen years', {sale: 4.5}],
  [11111, 'batteries', 'Lumikin', 'LED Flashlight', '', 4, 'card', 'flashlight', 'red', 'Throws light across the yard', {details: 'for yard and car'}],
  [11112, 'batteries', 'Lumikin', 'Camping Lantern', '', 9, 'tag', 'lantern', 'orange', 'Bright for storms, dim for stories', {details: 'with a dimmer'}],
  [11113, 'batteries', 'Lumikin', '9 V Battery', '1 pack', 3, 'card', 'battery', 'rose', 'So the smoke alarm stops chirping'],
]

// biome-ignore format: one product a line
export const clothing: CatalogueRow[] = [
  [11201, 'socks', 'Toastytoe', 'Women’s Crew Socks', '6 pairs', 6, 'sockBand', 'socks', 'rose', 'Cushioned heel and toe', {popularity: 77}],
  [11202, 'socks', 'Toastytoe', 'Men’s Athletic Socks', '6 pairs', 7, 'sockBand', 'socks', 'grey', 'Arch support, dry feet', {sale: 5.5}],
  [11203, 'socks', 'Toastytoe', 'Fuzzy Cabin Socks', '1 pair', 3, 'sockBand', 'socks', 'sky', 'Like a blanket for your feet', {badges: ['TRENDING']}],
  [11204, 'socks', 'Toastytoe', 'Foam Slippers', 'Medium', 8, 'tag', 'slippers', 'tan', 'Nonslip soles for the kitchen'],
  [11205, 'tops', 'Threadmoor', 'Crew Neck T-Shirt', 'Large', 6, 'tag', 'tee', 'blue', 'Keeps its shape wash after wash', {popularity: 72}],
  [11206, 'tops', 'Threadmoor', 'Zip Hoodie', 'Large', 15, 'tag', 'hoodie', 'green', 'Two pockets and a warm hood', {clearance: true, sale: 9}],
  [11207, 'tops', 'Threadmoor', 'Kids’ Pajama Set', 'Size 6', 9, 'tag', 'pajamas', 'violet', 'Stars that match the ceiling'],
  [11208, 'accessories', 'Threadmoor', 'Ribbed Beanie', '', 5, 'tag', 'beanie', 'rust', 'One size, every head', {details: 'in one size', sale: 3.5}],
  [11209, 'accessories', 'Threadmoor', 'Texting Gloves', '', 4, 'tag', 'knitGloves', 'charcoal', 'Text with warm fingers', {details: 'in soft knit'}],
  [11210, 'accessories', 'Threadmoor', 'Folding Umbrella', '42 in', 6, 'tag', 'umbrella', 'teal', 'Opens with one thumb'],
  [11211, 'accessories', 'Threadmoor', 'Everyday Sunglasses', '', 5, 'tag', 'sunglasses', 'charcoal', 'Full UV protection', {details: 'in black', badges: ['NEW'], daysOld: 10}],
  [11212, 'accessories', 'Threadmoor', 'Canvas Tote Bag', '', 4, 'tag', 'tote', 'cream', 'Holds more than you planned to buy', {details: 'for groceries'}],
  [11213, 'tops', 'Threadmoor', 'Pocket T-Shirt', 'Medium', 6, 'tag', 'tee', 'rust', 'Holds its shape and a pencil'],
]

// biome-ignore format: one product a line
export const stationery: CatalogueRow[] = [
  [11301, 'writing', 'Inkadoo', 'Crayons', '24 count', 1.25, 'box', 'crayons', 'yellow', 'Bright, smooth and hard to break', {popularity: 83, badges: ['BESTSELLER']}],
  [11302, 'writing', 'Inkadoo', 'Washable Markers', '10 count', 2.5, 'box', 'markers', 'teal', 'Out of shirts, off of walls', {sale: 2}],
  [11303, 'writing', 'Inkadoo', 'No. 2 Pencils', '12 count', 1.25, 'card', 'pencils', 'amber', 'Sharpened and ready for Monday'],
  [11304, 'writing', 'Inkadoo', 'Ballpoint Pens, Blue', '10 count', 1.5, 'card', 'pens', 'blue', 'Writes the first time'],
  [11305, 'writing', 'Inkadoo', 'Glue Sticks', '3 pack', 1.25, 'card', 'glueStick', 'plum', 'See where it’s been, no mess left'],
  [11306, 'writing', 'Inkadoo', 'Blunt Tip Scissors', '5 in', 1.5, 'card', 'scissors', 'red', 'For left and right hands'],
  [11307, 'paper-school', 'Pagebrook', 'Spiral Notebook', '70 sheets', 1, 'tag', 'notebook', 'green', 'Perforated, three-hole punched', {popularity: 80}],
  [11308, 'paper-school', 'Pagebrook', 'Bound Notebook', '100 sheets', 1.25, 'tag', 'compositionBook', 'charcoal', 'The one the teacher asked for'],
  [11309, 'paper-school', 'Pagebrook', 'Pocket Folders', '6 pack', 2.5, 'tag', 'folder', 'orange', 'One color for each class', {sale: 2}],
  [11310, 'paper-school', 'Pagebrook', 'Sticky Notes', '4 pads', 2, 'card', 'stickyNotes', 'yellow', 'Reminders that stay put'],
  [11311, 'paper-school', 'Pagebrook', 'Invisible Tape', '3 rolls', 2.5, 'card', 'tape', 'sky', 'Disappears on paper'],
  [11312, 'paper-school', 'Pagebrook', 'School Backpack', '17 in', 14, 'tag', 'backpack', 'blue', 'Padded straps, bottle pocket', {badges: ['NEW'], daysOld: 16, sale: 12}],
  [11313, 'writing', 'Inkadoo', 'Ballpoint Pens, Black', '10 count', 1.5, 'card', 'pens', 'charcoal', 'For forms, lists and signatures'],
]

// biome-ignore format: one product a line
export const outdoor: CatalogueRow[] = [
  [10007, 'porch', 'Porchwick', 'Folding Chair', '', 15, 'tag', 'foldingChair', 'green', 'Carries 250 pounds and a cup', {details: 'for picnics', stockStatus: 'IN_STORE_ONLY', pickup: false, popularity: 93}],
  [11401, 'garden', 'Porchwick', 'Potting Soil', '16 qt', 5, 'sack', 'sprout', 'brown', 'Feeds for three months'],
  [11402, 'garden', 'Porchwick', 'Wildflower Seeds', '1 oz', 1.25, 'packet', 'flower', 'violet', 'Scatter, water, wait'],
  [11403, 'garden', 'Porchwick', 'Terra-Cotta Pot', '6 in', 2.5, 'tag', 'flowerPot', 'rust', 'With drainage hole and saucer'],
  [11404, 'garden', 'Porchwick', 'Watering Can', '1.5 gal', 7, 'tag', 'wateringCan', 'teal', 'A gentle rain for seedlings', {sale: 5.5}],
  [11405, 'porch', 'Porchwick', 'Solar Path Lights', '6 pack', 12, 'box', 'pathLight', 'charcoal', 'Sun by day, glow by night', {badges: ['TRENDING']}],
  [11406, 'porch', 'Porchwick', 'Songbird Seed', '10 lb', 8, 'sack', 'bird', 'blue', 'Brings the cardinals back', {stockStatus: 'OUTOFSTOCK'}],
  [11407, 'porch', 'Porchwick', 'Charcoal Briquets', '8 lb', 7, 'sack', 'flame', 'red', 'Lights fast, burns long', {stockStatus: 'INSTOCK'}],
]

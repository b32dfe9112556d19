import type {CatalogueRow} from './row'

// biome-ignore format: one product a line
export const pets: CatalogueRow[] = [
  [10601, 'dog', 'Waggsby', 'Chicken & Rice Dog Food', '15 lb', 17, 'sack', 'dog', 'red', 'A full bowl for grown dogs', {sale: 14, popularity: 87, badges: ['BESTSELLER']}],
  [10602, 'dog', 'Waggsby', 'Beef Stew Wet Dog Food', '13.2 oz', 1.25, 'can', 'dog', 'brown', 'Chunks in gravy'],
  [10603, 'dog', 'Waggsby', 'Peanut Dog Biscuits', '24 oz', 4, 'box', 'bone', 'amber', 'Sit. Stay. Crunch', {sale: 3.25}],
  [10604, 'dog', 'Waggsby', 'Dental Chews', '12 count', 5, 'pouch', 'bone', 'green', 'Fresh breath, happy kisses'],
  [10605, 'dog', 'Waggsby', 'Rope Tug Toy', '', 3, 'tag', 'dogRope', 'blue', 'Made for tug-of-war', {details: 'for dogs'}],
  [10606, 'dog', 'Waggsby', 'Nylon Leash', '6 ft', 4, 'card', 'leash', 'red', 'Padded handle, sturdy clip'],
  [10607, 'dog', 'Waggsby', 'Nonslip Pet Bowl', '32 oz', 3.5, 'tag', 'petBowl', 'teal', 'Stays put, wipes clean', {popularity: 74}],
  [10608, 'dog', 'Waggsby', 'Plush Squeaky Duck', '', 4, 'tag', 'plushDuck', 'yellow', 'Squeaks until bedtime', {details: 'dog toy', badges: ['NEW'], daysOld: 11}],
  [10609, 'cat', 'Whiskerby', 'Ocean Fish Cat Food', '7 lb', 10.5, 'sack', 'cat', 'teal', 'Crunchy bites for indoor cats', {sale: 9, popularity: 83}],
  [10610, 'cat', 'Whiskerby', 'Tuna Pate', '5.5 oz', 0.75, 'tin', 'cat', 'blue', 'Smooth and gone in seconds'],
  [10611, 'cat', 'Whiskerby', 'Clumping Cat Litter', '20 lb', 8, 'sack', 'cat', 'violet', 'Low dust, odor control', {sale: 7}],
  [10612, 'cat', 'Whiskerby', 'Feather Wand', '', 2, 'card', 'catWand', 'pink', 'Five minutes of wild leaps', {details: 'for playful cats'}],
  [10613, 'cat', 'Whiskerby', 'Catnip Mice', '3 pack', 2.5, 'card', 'catMouse', 'grey', 'Small, soft and hunted daily'],
  [10614, 'cat', 'Whiskerby', 'Salmon Crunchy Treats', '6 oz', 2.5, 'pouch', 'fish', 'peach', 'Shake the pouch and see', {badges: ['TRENDING']}],
  [10615, 'dog', 'Waggsby', 'Bacon Training Treats', '6 oz', 3, 'pouch', 'dog', 'rust', 'Small bites for big progress'],
  [10616, 'cat', 'Whiskerby', 'Elevated Cat Bowl', '12 oz', 4, 'tag', 'petBowl', 'violet', 'Kinder to the neck and the floor'],
]

// biome-ignore format: one product a line
export const baby: CatalogueRow[] = [
  [10701, 'diapers', 'Tinytoft', 'Diapers, Size 3', '32 count', 8.5, 'softPack', 'babyBear', 'sky', 'Dry for up to twelve hours', {sale: 7.5, popularity: 86, badges: ['BESTSELLER']}],
  [10702, 'diapers', 'Tinytoft', 'Diapers, Size 5', '24 count', 8.5, 'softPack', 'babyBear', 'mint', 'Stretchy sides for busy legs', {sale: 6.5}],
  [10703, 'diapers', 'Tinytoft', 'Sensitive Baby Wipes', '80 count', 2.5, 'softPack', 'drop', 'green', '99% water, no scent', {sale: 2}],
  [10704, 'diapers', 'Tinytoft', 'Training Pants, 3T', '22 count', 8, 'softPack', 'star', 'pink', 'Big kids pull them up'],
  [10705, 'diapers', 'Tinytoft', 'Diaper Rash Cream', '4 oz', 3.5, 'tube', 'babyBear', 'yellow', 'Soothes overnight'],
  [10706, 'feeding', 'Cooberry', 'Baby Bottle', '8 oz', 3, 'tag', 'babyBottle', 'sky', 'Slow flow against tummy air', {popularity: 72}],
  [10707, 'feeding', 'Cooberry', 'Orthodontic Pacifiers', '2 pack', 3.5, 'card', 'pacifier', 'mint', 'Glow in the dark, so you find them'],
  [10708, 'feeding', 'Cooberry', 'Apple Banana Puree', '4 oz', 1, 'pouch', 'apple', 'yellow', 'Only fruit, squeezed smooth'],
  [10709, 'feeding', 'Cooberry', 'Silicone Bib', '', 4, 'tag', 'bib', 'peach', 'A pocket that catches the peas', {details: 'with a crumb pocket', sale: 3}],
  [10710, 'feeding', 'Cooberry', 'Tear-Free Baby Shampoo', '15 oz', 3.25, 'pump', 'duck', 'yellow', 'Bath time without tears'],
  [10711, 'feeding', 'Cooberry', 'Star Rattle', '', 3, 'card', 'rattle', 'rose', 'Easy to hold, soft to chew', {details: 'for small hands', badges: ['NEW'], daysOld: 18}],
  [10712, 'feeding', 'Cooberry', 'Strawberry Yogurt Melts', '1 oz', 2.5, 'pouch', 'strawberry', 'pink', 'Melt before they’re thrown'],
]

// biome-ignore format: one product a line
export const toys: CatalogueRow[] = [
  [10801, 'plush', 'Snugglekin', 'Barnaby Bear', '12 in', 9.5, 'tag', 'plushBear', 'brown', 'A good listener', {sale: 8, popularity: 90, badges: ['BESTSELLER']}],
  [10802, 'plush', 'Snugglekin', 'Clover Bunny', '10 in', 7, 'tag', 'plushBunny', 'pink', 'Floppy ears, big heart', {sale: 5.5}],
  [10803, 'plush', 'Snugglekin', 'Ollie Octopus', '9 in', 6, 'tag', 'plushOctopus', 'violet', 'Eight arms for hugs', {badges: ['TRENDING']}],
  [10804, 'plush', 'Snugglekin', 'Rex the Dino', '11 in', 8, 'tag', 'plushDino', 'green', 'Roars very quietly'],
  [10805, 'games', 'Puzzlewick', 'Harbor Jigsaw', '500 pieces', 6, 'boxFlat', 'lighthouse', 'navy', 'A rainy weekend, solved', {popularity: 73}],
  [10806, 'games', 'Puzzlewick', 'Farm Floor Puzzle', '24 pieces', 5, 'boxFlat', 'barn', 'green', 'Big pieces for small hands'],
  [10807, 'games', 'Puzzlewick', 'Snail Race Game', '2-4 players', 9, 'boxFlat', 'snail', 'orange', 'The slowest race in town', {sale: 7}],
  [10808, 'games', 'Puzzlewick', 'Classic Playing Cards', '2 decks', 2.5, 'box', 'cards', 'red', 'For go fish and solitaire'],
  [10809, 'games', 'Puzzlewick', 'Wooden Dominoes', '28 pieces', 4, 'box', 'dominoes', 'tan', 'Smooth tiles in a slide box'],
  [10810, 'vehicles', 'Zoomaroo', 'Pull-Back Race Car', '', 3.5, 'card', 'raceCar', 'red', 'Pull back, let go, chase it', {details: 'for kids', sale: 3, popularity: 79}],
  [10811, 'vehicles', 'Zoomaroo', 'Dump Truck', '14 in', 10, 'tag', 'dumpTruck', 'yellow', 'Carries a whole sandbox', {badges: ['BESTSELLER']}],
  [10812, 'vehicles', 'Zoomaroo', 'Building Blocks', '80 pieces', 9, 'canister', 'blocks', 'blue', 'Towers, castles and spaceships', {sale: 7.5}],
  [10813, 'vehicles', 'Zoomaroo', 'Walking Robot', '8 in', 15, 'tag', 'robot', 'teal', 'Lights up and marches on', {sale: 12, badges: ['NEW'], daysOld: 5}],
  [10814, 'vehicles', 'Zoomaroo', 'Wooden Train Set', '20 pieces', 15, 'boxFlat', 'train', 'red', 'Round and round the rug'],
  [10815, 'outdoor-toys', 'Bouncefield', 'Playground Ball', '8.5 in', 3, 'tag', 'playBall', 'red', 'For four square and recess'],
  [10816, 'outdoor-toys', 'Bouncefield', 'Bubble Solution', '64 oz', 4, 'jug', 'bubbles', 'sky', 'Refill for the whole summer', {sale: 3.5, popularity: 71}],
  [10817, 'outdoor-toys', 'Bouncefield', 'Jump Rope', '7 ft', 2, 'card', 'jumpRope', 'pink', 'Won’t tangle on the playground'],
  [10818, 'outdoor-toys', 'Bouncefield', 'Diamond Kite', '30 in', 4, 'tag', 'kite', 'orange', 'Flies in a light breeze', {clearance: true, sale: 2}],
  [10819, 'outdoor-toys', 'Bouncefield', 'Sidewalk Chalk', '20 count', 2.5, 'box', 'chalk', 'mint', 'Washes away with the rain'],
  [10820, 'plush', 'Snugglekin', 'Pocket Bunny', '6 in', 4, 'tag', 'plushBunny', 'violet', 'Fits in a backpack'],
  [10821, 'games', 'Puzzlewick', 'Night Train Jigsaw', '300 pieces', 5, 'boxFlat', 'train', 'violet', 'All aboard for a quiet evening'],
  [10822, 'vehicles', 'Zoomaroo', 'City Race Cars', '5 pack', 6, 'card', 'raceCar', 'blue', 'One for every cousin'],
]

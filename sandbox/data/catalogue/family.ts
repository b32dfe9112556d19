import type {CatalogueRow} from './row'

// biome-ignore format: one product a line
export const pets: CatalogueRow[] = [
  [10601, 'dog', 'Waggsby', 'Chicken & Rice Dog Food', '15 lb', 14, 'sack', 'dog', 'red', 'Dry food for grown dogs', 'A full bowl for grown dogs', {popularity: 87, badges: ['BESTSELLER']}],
  [10602, 'dog', 'Waggsby', 'Beef Stew Wet Dog Food', '13.2 oz', 1.25, 'can', 'dog', 'brown', 'Tender chunks in gravy for dogs', 'Chunks in gravy'],
  [10603, 'dog', 'Waggsby', 'Peanut Butter Dog Biscuits', '24 oz', 4, 'box', 'bone', 'amber', 'Crunchy dog treats to share', 'Sit. Stay. Crunch', {sale: 3.25}],
  [10604, 'dog', 'Waggsby', 'Dental Chews', '12 count', 5, 'pouch', 'bone', 'green', 'Chews for clean dog teeth', 'Fresh breath, happy kisses'],
  [10605, 'dog', 'Waggsby', 'Rope Tug Toy', '', 3, 'tag', 'dogRope', 'blue', 'Knotted dog toy for tug-of-war', 'Made for tug-of-war'],
  [10606, 'dog', 'Waggsby', 'Nylon Leash', '6 ft', 4, 'card', 'leash', 'red', 'Dog leash with a padded handle', 'Padded handle, sturdy clip'],
  [10607, 'dog', 'Waggsby', 'Nonslip Pet Bowl', '32 oz', 3.5, 'tag', 'petBowl', 'teal', 'Heavy bowl that stays put', 'Stays put, wipes clean', {popularity: 74}],
  [10608, 'dog', 'Waggsby', 'Plush Squeaky Duck', '', 4, 'tag', 'plushDuck', 'yellow', 'Soft dog toy with a loud squeak', 'Squeaks until bedtime', {badges: ['NEW'], daysOld: 11}],
  [10609, 'cat', 'Whiskerby', 'Ocean Fish Cat Food', '7 lb', 9, 'sack', 'cat', 'teal', 'Dry food for indoor cats', 'Crunchy bites for indoor cats', {popularity: 83}],
  [10610, 'cat', 'Whiskerby', 'Tuna Pate', '5.5 oz', 0.75, 'tin', 'cat', 'blue', 'Smooth cat food with real fish', 'Smooth and gone in seconds'],
  [10611, 'cat', 'Whiskerby', 'Clumping Cat Litter', '20 lb', 8, 'sack', 'cat', 'violet', 'Low-dust litter for cats', 'Low dust, odor control', {sale: 7}],
  [10612, 'cat', 'Whiskerby', 'Feather Wand', '', 2, 'card', 'catWand', 'pink', 'Cat toy for wild leaps', 'Five minutes of wild leaps'],
  [10613, 'cat', 'Whiskerby', 'Catnip Mice', '3 pack', 2.5, 'card', 'catMouse', 'grey', 'Soft mice for cats to hunt', 'Small, soft and hunted daily'],
  [10614, 'cat', 'Whiskerby', 'Salmon Crunchy Treats', '6 oz', 2.5, 'pouch', 'fish', 'peach', 'Crunchy cat treats with real fish', 'Shake the pouch and see', {badges: ['TRENDING']}],
  [10615, 'dog', 'Waggsby', 'Bacon Training Treats', '6 oz', 3, 'pouch', 'dog', 'rust', 'Small dog treats for training', 'Small bites for big progress'],
  [10616, 'cat', 'Whiskerby', 'Elevated Cat Bowl', '12 oz', 4, 'tag', 'petBowl', 'violet', 'Raised bowl for easy eating', 'Kinder to the neck and the floor'],
]

// biome-ignore format: one product a line
export const baby: CatalogueRow[] = [
  [10701, 'diapers', 'Tinytoft', 'Diapers, Size 3', '32 count', 7.5, 'softPack', 'babyBear', 'sky', 'Dry diapers, 16 to 28 pounds', 'Dry for up to twelve hours', {popularity: 86, badges: ['BESTSELLER']}],
  [10702, 'diapers', 'Tinytoft', 'Diapers, Size 5', '24 count', 7.5, 'softPack', 'babyBear', 'mint', 'Stretchy diapers for toddlers', 'Stretchy sides for busy legs', {sale: 6.5}],
  [10703, 'diapers', 'Tinytoft', 'Sensitive Baby Wipes', '80 count', 2, 'softPack', 'drop', 'green', 'Unscented wipes for new skin', '99% water, no scent'],
  [10704, 'diapers', 'Tinytoft', 'Training Pants, 3T', '22 count', 8, 'softPack', 'star', 'pink', 'Pull-up pants for big kids', 'Big kids pull them up'],
  [10705, 'diapers', 'Tinytoft', 'Diaper Rash Cream', '4 oz', 3.5, 'tube', 'babyBear', 'yellow', 'Soothing cream for the night', 'Soothes overnight'],
  [10706, 'feeding', 'Cooberry', 'Baby Bottle', '8 oz', 3, 'tag', 'babyBottle', 'sky', 'Slow-flow bottle for newborns', 'Slow flow against tummy air', {popularity: 72}],
  [10707, 'feeding', 'Cooberry', 'Orthodontic Pacifiers', '2 pack', 3.5, 'card', 'pacifier', 'mint', 'Pacifiers that glow in the dark', 'Glow in the dark, so you find them'],
  [10708, 'feeding', 'Cooberry', 'Apple Banana Puree', '4 oz', 1, 'pouch', 'apple', 'yellow', 'Smooth fruit in a squeeze pouch', 'Only fruit, squeezed smooth'],
  [10709, 'feeding', 'Cooberry', 'Silicone Bib', '', 4, 'tag', 'bib', 'peach', 'Soft bib with a crumb pocket', 'A pocket that catches the peas', {sale: 3}],
  [10710, 'feeding', 'Cooberry', 'Tear-Free Baby Shampoo', '15 oz', 3.25, 'pump', 'duck', 'yellow', 'Mild shampoo for bath time', 'Bath time without tears'],
  [10711, 'feeding', 'Cooberry', 'Star Rattle', '', 3, 'card', 'rattle', 'rose', 'Soft rattle for small hands', 'Easy to hold, soft to chew', {badges: ['NEW'], daysOld: 18}],
  [10712, 'feeding', 'Cooberry', 'Strawberry Yogurt Melts', '1 oz', 2.5, 'pouch', 'strawberry', 'pink', 'Yogurt drops for little hands', 'Melt before they’re thrown'],
]

// biome-ignore format: one product a line
export const toys: CatalogueRow[] = [
  [10801, 'plush', 'Snugglekin', 'Barnaby Bear', '12 in', 8, 'tag', 'plushBear', 'brown', 'Soft teddy bear who listens well', 'A good listener', {popularity: 90, badges: ['BESTSELLER']}],
  [10802, 'plush', 'Snugglekin', 'Clover Bunny', '10 in', 7, 'tag', 'plushBunny', 'pink', 'Plush rabbit with floppy ears', 'Floppy ears, big heart', {sale: 5.5}],
  [10803, 'plush', 'Snugglekin', 'Ollie Octopus', '9 in', 6, 'tag', 'plushOctopus', 'violet', 'Plush octopus with eight soft arms', 'Eight arms for hugs', {badges: ['TRENDING']}],
  [10804, 'plush', 'Snugglekin', 'Rex the Dino', '11 in', 8, 'tag', 'plushDino', 'green', 'Plush dinosaur with a quiet roar', 'Roars very quietly'],
  [10805, 'games', 'Puzzlewick', 'Harbor Lights Jigsaw', '500 pieces', 6, 'boxFlat', 'lighthouse', 'navy', 'Puzzle of a harbor by night', 'A rainy weekend, solved', {popularity: 73}],
  [10806, 'games', 'Puzzlewick', 'Farm Friends Floor Puzzle', '24 pieces', 5, 'boxFlat', 'barn', 'green', 'Big puzzle for small hands', 'Big pieces for small hands'],
  [10807, 'games', 'Puzzlewick', 'Snail Race Board Game', '2-4 players', 9, 'boxFlat', 'snail', 'orange', 'Family game for rainy days', 'The slowest race in town', {sale: 7}],
  [10808, 'games', 'Puzzlewick', 'Classic Playing Cards', '2 decks', 2.5, 'box', 'cards', 'red', 'Card decks for game nights', 'For go fish and solitaire'],
  [10809, 'games', 'Puzzlewick', 'Wooden Dominoes', '28 pieces', 4, 'box', 'dominoes', 'tan', 'Game tiles in a slide box', 'Smooth tiles in a slide box'],
  [10810, 'vehicles', 'Zoomaroo', 'Pull-Back Race Car', '', 3, 'card', 'raceCar', 'red', 'Toy car that speeds off by itself', 'Pull back, let go, chase it', {popularity: 79}],
  [10811, 'vehicles', 'Zoomaroo', 'Dump Truck', '14 in', 10, 'tag', 'dumpTruck', 'yellow', 'Big toy truck for the sandbox', 'Carries a whole sandbox', {badges: ['BESTSELLER']}],
  [10812, 'vehicles', 'Zoomaroo', 'Building Blocks', '80 pieces', 9, 'canister', 'blocks', 'blue', 'Toy bricks for tall towers', 'Towers, castles and one spaceship', {sale: 7.5}],
  [10813, 'vehicles', 'Zoomaroo', 'Walking Robot', '8 in', 12, 'tag', 'robot', 'teal', 'Toy robot that lights up', 'Lights up and marches on', {badges: ['NEW'], daysOld: 5}],
  [10814, 'vehicles', 'Zoomaroo', 'Wooden Train Set', '20 pieces', 15, 'boxFlat', 'train', 'red', 'Toy railway for the rug', 'Round and round the rug'],
  [10815, 'outdoor-toys', 'Bouncefield', 'Playground Ball', '8.5 in', 3, 'tag', 'playBall', 'red', 'Bouncy rubber ball for recess', 'For four square and recess'],
  [10816, 'outdoor-toys', 'Bouncefield', 'Giant Bubble Solution', '64 oz', 3.5, 'jug', 'bubbles', 'sky', 'Bubble refill for all summer', 'Refill for the whole summer', {popularity: 71}],
  [10817, 'outdoor-toys', 'Bouncefield', 'Jump Rope', '7 ft', 2, 'card', 'jumpRope', 'pink', 'Beaded rope for double time', 'Won’t tangle on the playground'],
  [10818, 'outdoor-toys', 'Bouncefield', 'Diamond Kite', '30 in', 4, 'tag', 'kite', 'orange', 'Bright kite for a light breeze', 'Flies in a light breeze', {clearance: true, sale: 2}],
  [10819, 'outdoor-toys', 'Bouncefield', 'Sidewalk Chalk', '20 count', 2.5, 'box', 'chalk', 'mint', 'Washable chalk for outdoors', 'Washes away with the rain'],
  [10820, 'plush', 'Snugglekin', 'Pocket Bunny', '6 in', 4, 'tag', 'plushBunny', 'violet', 'Small plush rabbit for backpacks', 'Fits in a backpack'],
  [10821, 'games', 'Puzzlewick', 'Night Train Jigsaw', '300 pieces', 5, 'boxFlat', 'train', 'violet', 'Puzzle of a train by night', 'All aboard for a quiet evening'],
  [10822, 'vehicles', 'Zoomaroo', 'City Race Cars', '5 pack', 6, 'card', 'raceCar', 'blue', 'Small toy cars for a city rug', 'One for every cousin'],
]

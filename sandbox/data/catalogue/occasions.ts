import type {CatalogueRow} from './row'

// biome-ignore format: one product a line
export const seasonal: CatalogueRow[] = [
  [10901, 'holiday', 'Frostabel', 'Glass Ball Ornaments', '12 count', 6, 'card', 'ornament', 'red', 'Shatterproof tree baubles', 'Shatterproof, with gold caps', {popularity: 82, badges: ['BESTSELLER']}],
  [10902, 'holiday', 'Frostabel', 'Warm White String Lights', '100 lights', 5, 'box', 'stringLights', 'green', 'Warm lights for the tree', 'Indoors and out', {sale: 4}],
  [10903, 'holiday', 'Frostabel', 'Pine Wreath', '22 in', 10, 'tag', 'wreath', 'green', 'Green door wreath with a red bow', 'With berries and a red bow'],
  [10904, 'holiday', 'Frostabel', 'Knit Stocking', '18 in', 5, 'tag', 'stocking', 'red', 'Soft stocking for the mantel', 'Room for an orange and a surprise'],
  [10905, 'holiday', 'Frostabel', 'Snowman Figurine', '8 in', 7, 'tag', 'snowman', 'sky', 'Snowman to stand on a shelf', 'Never melts', {clearance: true, sale: 3.5}],
  [10906, 'holiday', 'Frostabel', 'Hot Cocoa Gift Set', '3 pieces', 8, 'box', 'cocoaCup', 'red', 'Gift box with mug and cocoa', 'Mug, cocoa and marshmallows'],
  [10907, 'harvest', 'Harvestine', 'Ceramic Pumpkin', '6 in', 6, 'tag', 'pumpkin', 'orange', 'Glazed pumpkin for porch or mantel', 'For the porch or the mantel', {popularity: 70}],
  [10908, 'harvest', 'Harvestine', 'Maple Leaf Garland', '6 ft', 4, 'card', 'mapleLeaf', 'rust', 'Garland of autumn leaves', 'Autumn all along the banister', {sale: 3}],
  [10909, 'harvest', 'Harvestine', 'Pumpkin Spice Candle', '14 oz', 6, 'candle', 'pumpkin', 'orange', 'Candle that smells of pie crust', 'Nutmeg, clove and pie crust', {badges: ['TRENDING']}],
  [10910, 'harvest', 'Harvestine', 'Scarecrow Yard Stake', '24 in', 5, 'tag', 'scarecrow', 'tan', 'Friendly scarecrow for the garden', 'Friendly to people, less so to crows', {price: undefined}],
  [10911, 'summer', 'Porchwick', 'Insulated Cooler', '24 cans', 14, 'tag', 'cooler', 'blue', 'Cooler for picnics and trips', 'Ice until Sunday', {popularity: 76}],
  [10912, 'summer', 'Porchwick', 'Beach Towel', '30 x 60 in', 7, 'tag', 'beachTowel', 'amber', 'Striped towel for the pool', 'Bright stripes, quick to dry', {sale: 5.5}],
  [10913, 'summer', 'Porchwick', 'Inflatable Pool Ring', '30 in', 4, 'tag', 'poolRing', 'pink', 'Floating ring for lazy afternoons', 'Drift and do nothing'],
  [10914, 'summer', 'Porchwick', 'Citronella Candle', '12 oz', 4, 'candle', 'lemon', 'yellow', 'Outdoor candle against mosquitoes', 'Supper outside, fewer guests with wings'],
]

// biome-ignore format: one product a line
export const party: CatalogueRow[] = [
  [11001, 'balloons', 'Whoopla', 'Latex Balloons', '25 count', 2, 'card', 'balloons', 'rose', 'Party balloons in mixed colors', 'Twelve inches, mixed colors', {popularity: 88, badges: ['BESTSELLER']}],
  [11002, 'balloons', 'Whoopla', 'Foil Star Balloon', '18 in', 1.5, 'card', 'starBalloon', 'amber', 'Shiny balloon for helium', 'Ask us to fill it with helium'],
  [11003, 'balloons', 'Whoopla', 'Happy Birthday Banner', '8 ft', 2, 'card', 'bunting', 'teal', 'Birthday banner, up in a minute', 'Up in a minute'],
  [11004, 'balloons', 'Whoopla', 'Party Hats', '8 count', 1.5, 'card', 'partyHat', 'violet', 'Paper hats with pom-poms', 'With pom-poms on top', {sale: 1}],
  [11005, 'balloons', 'Whoopla', 'Number Candles', '10 count', 2.5, 'card', 'cake', 'pink', 'Cake candles from zero to nine', 'Zero to nine, any age'],
  [11006, 'tableware', 'Whoopla', 'Confetti Dessert Plates', '20 count', 2.5, 'card', 'confettiPlate', 'pink', 'Cake plates with colorful dots', 'Cake tastes better on dots'],
  [11007, 'tableware', 'Whoopla', 'Paper Party Cups', '24 count', 2.5, 'card', 'partyCup', 'teal', 'Sturdy cups for cold drinks', 'Nine ounces, no spills', {popularity: 69}],
  [11008, 'tableware', 'Whoopla', 'Plastic Table Cover', '54 x 108 in', 1.5, 'card', 'tableCover', 'blue', 'Wipe-clean party cloth', 'Roll it up, cleanup done', {sale: 1.25}],
  [11009, 'tableware', 'Whoopla', 'Assorted Cutlery', '48 pieces', 3, 'box', 'cutlery', 'violet', 'Forks, knives and spoons', 'Sturdy enough for the roast'],
  [11010, 'gift-wrap', 'Ribbonry', 'Gift Bag with Tissue', 'Medium', 1.5, 'tag', 'giftBag', 'plum', 'Gift bag ready to fill', 'Wrapped in ten seconds', {popularity: 81}],
  [11011, 'gift-wrap', 'Ribbonry', 'Striped Wrapping Paper', '40 sq ft', 3, 'tag', 'wrapRoll', 'green', 'Gift wrap with cutting lines', 'Straight edges every time'],
  [11012, 'gift-wrap', 'Ribbonry', 'Satin Bows', '25 count', 2, 'card', 'bow', 'red', 'Stick-on bows for any gift', 'Peel, stick, ta-da', {sale: 1.5}],
  [11013, 'gift-wrap', 'Ribbonry', 'Blank Greeting Cards', '10 count', 4, 'card', 'greetingCard', 'peach', 'Plain cards for your own words', 'For thank-yous and just-becauses', {badges: ['NEW'], daysOld: 14}],
  [11014, 'balloons', 'Whoopla', 'Gold Foil Star Balloon', '32 in', 3, 'card', 'starBalloon', 'honey', 'Large balloon for graduates', 'For graduates and very good report cards'],
  [11015, 'gift-wrap', 'Ribbonry', 'Kraft Gift Bags', '3 pack', 3, 'tag', 'giftBag', 'tan', 'Plain bags with sturdy handles', 'Plain, sturdy, ready for a marker'],
]

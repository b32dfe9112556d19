import type {CatalogueRow} from './row'

// biome-ignore format: one product a line
export const seasonal: CatalogueRow[] = [
  [10901, 'holiday', 'Frostabel', 'Glass Ball Ornaments', '12 count', 6, 'card', 'ornament', 'red', 'Thin, shiny and topped with gold', {popularity: 82, badges: ['BESTSELLER']}],
  [10902, 'holiday', 'Frostabel', 'Warm String Lights', '100 bulbs', 5, 'box', 'stringLights', 'green', 'Indoors and out', {sale: 4}],
  [10903, 'holiday', 'Frostabel', 'Pine Wreath', '22 in', 10, 'tag', 'wreath', 'green', 'With berries and a red bow'],
  [10904, 'holiday', 'Frostabel', 'Knit Stocking', '18 in', 5, 'tag', 'stocking', 'red', 'Room for an orange and a surprise'],
  [10905, 'holiday', 'Frostabel', 'Snowman Figurine', '8 in', 7, 'tag', 'snowman', 'sky', 'Never melts', {clearance: true, sale: 3.5}],
  [10906, 'holiday', 'Frostabel', 'Hot Cocoa Gift Set', '3 pieces', 8, 'box', 'cocoaCup', 'red', 'Mug, cocoa and marshmallows'],
  [10907, 'harvest', 'Harvestine', 'Ceramic Pumpkin', '6 in', 6, 'tag', 'pumpkin', 'orange', 'For the porch or the mantel', {popularity: 70}],
  [10908, 'harvest', 'Harvestine', 'Maple Leaf Garland', '6 ft', 4, 'card', 'mapleLeaf', 'rust', 'Autumn all along the banister', {sale: 3}],
  [10909, 'harvest', 'Harvestine', 'Pumpkin Spice Candle', '14 oz', 7, 'candle', 'pumpkin', 'orange', 'Nutmeg, clove and pie crust', {badges: ['TRENDING']}],
  [10910, 'harvest', 'Harvestine', 'Scarecrow Yard Stake', '24 in', 5, 'tag', 'scarecrow', 'tan', 'Friendly to people, less so to crows', {price: undefined}],
  [10911, 'summer', 'Porchwick', 'Insulated Cooler', '24 cans', 17, 'tag', 'cooler', 'blue', 'Ice until Sunday', {sale: 14, popularity: 76}],
  [10912, 'summer', 'Porchwick', 'Beach Towel', '30 x 60 in', 7, 'tag', 'beachTowel', 'amber', 'Bright stripes, quick to dry', {sale: 5.5}],
  [10913, 'summer', 'Porchwick', 'Inflatable Pool Ring', '30 in', 4.5, 'tag', 'poolRing', 'pink', 'Drift and do nothing', {sale: 4}],
  [10914, 'summer', 'Porchwick', 'Citronella Candle', '12 oz', 4, 'candle', 'lemon', 'yellow', 'Supper outside, fewer guests with wings'],
]

// biome-ignore format: one product a line
export const party: CatalogueRow[] = [
  [11001, 'balloons', 'Whoopla', 'Latex Balloons', '25 count', 2.5, 'card', 'balloons', 'rose', 'Twelve inches, mixed colors', {sale: 2, popularity: 88, badges: ['BESTSELLER']}],
  [11002, 'balloons', 'Whoopla', 'Foil Star Balloon', '18 in', 2, 'card', 'starBalloon', 'amber', 'Ask us to fill it with helium', {sale: 1.5}],
  [11003, 'balloons', 'Whoopla', 'Happy Birthday Banner', '8 ft', 2.5, 'card', 'bunting', 'teal', 'Up in a minute', {sale: 2}],
  [11004, 'balloons', 'Whoopla', 'Party Hats', '8 count', 1.5, 'card', 'partyHat', 'violet', 'With pom-poms on top', {sale: 1}],
  [11005, 'balloons', 'Whoopla', 'Number Candles', '10 count', 3, 'card', 'cake', 'pink', 'Zero to nine, any age', {sale: 2.5}],
  [11006, 'tableware', 'Whoopla', 'Confetti Plates', '20 count', 3, 'card', 'confettiPlate', 'pink', 'Cake tastes better on dots', {sale: 2.5}],
  [11007, 'tableware', 'Whoopla', 'Paper Party Cups', '24 count', 3, 'card', 'partyCup', 'teal', 'Nine ounces, no spills', {sale: 2.5, popularity: 69}],
  [11008, 'tableware', 'Whoopla', 'Plastic Table Cover', '54 x 108 in', 1.5, 'card', 'tableCover', 'blue', 'Roll it up, cleanup done', {sale: 1.25}],
  [11009, 'tableware', 'Whoopla', 'Assorted Cutlery', '48 pieces', 3, 'box', 'cutlery', 'violet', 'Sturdy enough for the roast'],
  [11010, 'gift-wrap', 'Ribbonry', 'Gift Bag with Tissue', 'Medium', 2, 'tag', 'giftBag', 'plum', 'Wrapped in ten seconds', {sale: 1.5, popularity: 81}],
  [11011, 'gift-wrap', 'Ribbonry', 'Striped Gift Wrap', '40 sq ft', 3.5, 'tag', 'wrapRoll', 'green', 'Straight edges every time', {sale: 3}],
  [11012, 'gift-wrap', 'Ribbonry', 'Satin Bows', '25 count', 2, 'card', 'bow', 'red', 'Peel, stick, ta-da', {sale: 1.5}],
  [11013, 'gift-wrap', 'Ribbonry', 'Greeting Cards', '10 count', 4.5, 'card', 'greetingCard', 'peach', 'For thank-yous and hellos', {sale: 4, badges: ['NEW'], daysOld: 14}],
  [11014, 'balloons', 'Whoopla', 'Gold Foil Star Balloon', '32 in', 3, 'card', 'starBalloon', 'honey', 'For graduates and very good report cards'],
  [11015, 'gift-wrap', 'Ribbonry', 'Kraft Gift Bags', '3 pack', 3, 'tag', 'giftBag', 'tan', 'Plain, sturdy, ready for a marker'],
]

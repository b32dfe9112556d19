type Kind = 'food' | 'cleaning' | 'care' | 'home' | 'pet' | 'family' | 'party' | 'tech' | 'wear'

export const kindOf: Record<string, Kind> = Object.fromEntries(
  Object.entries({
    food: 'drinks coffee-tea canned breakfast baking dairy-frozen chips cookies candy nuts',
    cleaning: 'cleaning laundry cleaning-tools paper',
    care: 'hair skin oral medicine cosmetics',
    home: 'storage kitchen decor bed-bath outdoor summer harvest holiday',
    pet: 'dog cat',
    family: 'diapers feeding plush games vehicles outdoor-toys',
    party: 'balloons tableware gift-wrap writing paper-school',
    tech: 'chargers audio batteries',
    wear: 'socks tops accessories',
  }).flatMap(([kind, categories]) => categories.split(' ').map(category => [category, kind as Kind])),
)

export const titles: Record<number, string[]> = {
  5: [
    'Will buy again',
    'Better than the big names',
    'A favorite in our house',
    'Great value',
    'Exactly what I needed',
    'Stock up!',
  ],
  4: [
    'Does the job',
    'Good for the price',
    'Nice, with one small thing',
    'Pleasantly surprised',
    'Solid buy',
  ],
  3: ['It’s okay', 'Not bad, not great', 'Fine in a pinch', 'You get what you pay for'],
  2: ['Expected more', 'Not for me', 'Only so-so'],
  1: ['Would not buy again', 'Disappointed', 'Sent it back'],
}

export const praise: Record<Kind, string[]> = {
  food: [
    'Tastes like the expensive kind, and the kids asked for more.',
    'I keep two in the pantry at all times.',
    'Fresh, full of flavor and never stale.',
    'Perfect for lunch boxes and late movies.',
    'I brought this to a potluck and came home with an empty plate.',
  ],
  cleaning: [
    'A little goes a long way.',
    'Cut through a week of stove grease in one pass.',
    'Smells clean without giving me a headache.',
    'I have tried pricier ones and came back to this.',
    'Lasts our family of five most of a month.',
  ],
  care: [
    'My skin is picky and had no complaints.',
    'Light scent, and it lasts through a long shift.',
    'I noticed a difference after the first week.',
    'The size is right for the gym bag.',
    'My daughter keeps borrowing it, so now I buy two.',
  ],
  home: [
    'Looks much nicer than the price suggests.',
    'Sturdy, and it matches what we already had.',
    'Friends keep asking where I found it.',
    'Held up to three kids and one moving day.',
    'Simple, useful and easy to clean.',
  ],
  pet: [
    'The picky one finished it before I put the scoop away.',
    'Our rescue carries this everywhere.',
    'No upset stomachs, lots of happy noises.',
    'Both of them fight over it, in a nice way.',
  ],
  family: [
    'My son has not put it down since Saturday.',
    'Soft, well made and survived the washing machine.',
    'Kept two cousins busy for a whole rainy afternoon.',
    'Gave one as a gift and went back for another.',
  ],
  party: [
    'Bright colors, just like the picture.',
    'Made the whole table look put together.',
    'Enough for the class and a few spares.',
    'Saved my evening at the last minute.',
  ],
  tech: [
    'Worked right out of the pack.',
    'Still going strong after four months of daily use.',
    'Charged my phone faster than the one it came with.',
    'I keep one at home and one in the car.',
  ],
  wear: [
    'True to size and so comfortable.',
    'Washed well and kept its color.',
    'Warm without being bulky.',
    'Bought one, went back for two more.',
  ],
}

export const complaints: Record<Kind, string[]> = {
  food: ['Half the pack was crumbs.', 'Too salty for my taste.', 'The flavor is weaker than it used to be.'],
  cleaning: [
    'I had to use twice as much as the label says.',
    'The scent is strong and stays all day.',
    'It tears when it gets really wet.',
  ],
  care: [
    'It left my skin a little dry.',
    'The pump stopped working halfway through.',
    'The scent is not for everyone.',
  ],
  home: [
    'The finish scratched in the first week.',
    'Smaller than I pictured, so check the size.',
    'One corner was dented.',
  ],
  pet: [
    'My dog sniffed it and walked away.',
    'Came apart in one afternoon.',
    'The bag does not reseal well.',
  ],
  family: [
    'A seam opened after a few days.',
    'The pieces are a bit thin.',
    'Good idea, but it kept my kids busy for ten minutes.',
  ],
  party: [
    'Two of them were bent.',
    'Thinner than the ones I bought last year.',
    'The color is darker than the picture.',
  ],
  tech: ['Stopped working after a month.', 'The plug sits loose in my phone.', 'Shorter than I expected.'],
  wear: ['Runs small, so order a size up.', 'Thinner than it looks.', 'The label scratches.'],
}

export const endings = {
  good: [
    'Pickup was ready in an hour, too.',
    'Hard to beat for the money.',
    'Please keep this in stock!',
    'With a coupon it was a steal.',
    '',
  ],
  fair: [
    'For the price I can live with it.',
    'I might try another size next time.',
    'My husband likes it more than I do.',
    '',
  ],
  poor: [
    'I’ll go back to my old one.',
    'The store took it back without a fuss.',
    'Maybe I got a bad one.',
    '',
  ],
}

export const nicknames = [
  'porchswing',
  'MamaOfThree',
  'dealhunter23',
  'Teri_in_VA',
  'quietbaker',
  'GrandpaJoe',
  'lunchboxhero',
  'sunnyside',
  'R.Alvarez',
  'couponkate',
  'twocatsonedog',
  'weekendchef',
  'Nora B',
  'bluebonnet',
  'tidytom',
  'mrs_okafor',
  'beachday',
  'firstapartment',
  'coachdee',
  'Lin W',
  'thriftyteacher',
  'nightshift',
  'gardengal',
  'papabear',
  'J Moreno',
]

/**
 * Holds the wording from which reviews.ts puts together reviews, sorted by what a text must fit:
 * the kind of product, the rating or neither. A product's category leads through `kindOf` to one
 * of these kinds, and the kind to its list in `praiseOf`. Titles, complaints and endings depend on
 * the rating alone. The lists become decks for each product, so their length decides how many
 * reviews can go by before a text returns. A new kind needs its own praise, which the compiler
 * demands, and a category in `kindOf`, which it doesn't.
 */
type Kind =
  | 'drink'
  | 'food'
  | 'snack'
  | 'cleaning'
  | 'paper'
  | 'care'
  | 'home'
  | 'pet'
  | 'baby'
  | 'toy'
  | 'party'
  | 'school'
  | 'tech'
  | 'wear'

/**
 * Turns the table around, so that a category leads to its kind: 'drinks coffee-tea' under `drink`
 * becomes two entries, `drinks` and `coffee-tea`, both with the value 'drink'. A category listed
 * twice would keep the later kind. Every category of a catalogue item has to be listed: for
 * another one the lookup gives undefined despite the type, and spreading `praiseOf[undefined]` in
 * `createWriter` throws while reviews.ts loads. The cast keeps the compiler from noticing a
 * misspelled kind.
 */
export const kindOf: Record<string, Kind> = Object.fromEntries(
  Object.entries({
    drink: 'drinks coffee-tea',
    food: 'canned breakfast baking dairy-frozen',
    snack: 'chips cookies candy nuts',
    cleaning: 'cleaning laundry',
    paper: 'paper',
    care: 'hair skin oral medicine cosmetics',
    home: 'cleaning-tools storage kitchen decor bed-bath garden porch summer harvest holiday',
    pet: 'dog cat',
    baby: 'diapers feeding',
    toy: 'plush games vehicles outdoor-toys',
    party: 'balloons tableware gift-wrap',
    school: 'writing paper-school',
    tech: 'chargers audio batteries',
    wear: 'socks tops accessories',
  }).flatMap(([kind, categories]) => categories.split(' ').map(category => [category, kind as Kind])),
)

/**
 * Titles by star rating. `createWriter` makes a deck for each rating from 1 to 5, so all five keys
 * have to exist, though the type would accept a gap. The decks are separate: a product's 15th
 * five-star review is the first to reuse one of the 14 titles. Other titles change which ones the
 * reviews get but not their ratings or dates, because a draw takes one random number however long
 * the list is.
 */
export const titles: Record<number, string[]> = {
  5: [
    'Will buy again',
    'Better than the big names',
    'A favorite in our house',
    'Great value',
    'Exactly what I needed',
    'Two thumbs up',
    'Five stars from all of us',
    'So glad I tried it',
    'My new regular',
    'Can’t beat it',
    'Love it',
    'Worth every penny',
    'A keeper',
    'Wow for the price',
  ],
  4: [
    'Does the job',
    'Good for the price',
    'Pleasantly surprised',
    'Solid buy',
    'Happy with it',
    'Really good',
    'Nice find',
    'Would recommend',
    'Good quality',
    'On my list now',
  ],
  3: [
    'It’s okay',
    'Not bad, not great',
    'Fine in a pinch',
    'You get what you pay for',
    'Average',
    'Does what it must',
    'Middle of the road',
  ],
  2: ['Expected more', 'Not for me', 'Only so-so', 'Won’t be a regular', 'Hmm'],
  1: ['Would not buy again', 'Disappointed', 'Took it back', 'Sorry, no'],
}

/** Praise that fits any product, as all texts but those of `praiseOf` must. */
export const praise = [
  'I have bought it three times now.',
  'My sister tried mine and got her own the next day.',
  'It costs half of what I used to pay.',
  'I wasn’t expecting much, and now I’m a fan.',
  'Worth the trip to the store all by itself.',
  'I’d miss it if it were gone.',
  'I compared it with two others, and this one won.',
  'My neighbor told me about it, and she was right.',
  'It does just what it promises.',
  'I grabbed one on a whim and went back for another.',
  'Good quality, and easy on the budget.',
  'The price made me doubt it. I was wrong.',
  'It has been in the store each time I looked.',
  'I keep a spare now, just in case.',
  'Even my husband asked where it came from.',
  'Simple, good and not a cent too much.',
  'It’s as good as the expensive one.',
  'I’ve stopped looking for anything better.',
]

/** Praise that fits each product of a kind: "home" has towels, seeds and trash bags. */
export const praiseOf: Record<Kind, string[]> = {
  drink: [
    'Tastes like the expensive kind.',
    'The first sip sold me.',
    'There’s always some in our kitchen.',
    'Our guests asked what it was.',
  ],
  food: [
    'Tastes just the way it should.',
    'I keep two in the kitchen at all times.',
    'My grandmother swears by it, and she’s picky.',
    'It goes into the cart every week.',
  ],
  snack: [
    'Perfect for lunch boxes and late movies.',
    'Fresh, full of flavor and gone by Sunday.',
    'I hide mine behind the oatmeal.',
    'The kids trade theirs at school for two of anything else.',
  ],
  cleaning: [
    'It does what the label says, and that’s all I ask.',
    'Smells clean without giving me a headache.',
    'It made a Saturday chore shorter.',
    'Lasts our family of five most of a month.',
  ],
  paper: [
    'Strong when it counts.',
    'One does what I used to need three for.',
    'It lasts our family of five most of a month.',
    'Better than the brand my mother swears by.',
  ],
  care: [
    'I’m picky, and I have no complaints.',
    'It costs less than at the drugstore.',
    'There’s always one in our bathroom.',
    'I keep one at home and one in my bag.',
  ],
  home: [
    'Makes life at home a little easier.',
    'I wish I had found it sooner.',
    'It was just what we needed that weekend.',
    'It did even better than I had hoped.',
  ],
  pet: [
    'The picky one was the first to try it.',
    'Lots of happy noises since I brought it home.',
    'Approved after one careful sniff.',
    'The shelter where I help uses it, too.',
  ],
  baby: [
    'Simple, gentle and never any trouble.',
    'It makes our mornings a little easier.',
    'The one thing the baby and I agree on.',
    'I put it on every baby shower list.',
  ],
  toy: [
    'My son hasn’t put it down since Saturday.',
    'It kept two cousins busy for a whole afternoon.',
    'It was the favorite of the whole birthday.',
    'I gave one as a gift and went back for another.',
  ],
  party: [
    'It looks just like the picture.',
    'It made the day feel special.',
    'Nobody believed what I had paid for it.',
    'It saved my evening at the last minute.',
  ],
  school: [
    'Just what was on the teacher’s list.',
    'Still going strong in March.',
    'My daughter picked it herself and still likes it.',
    'I took some to the office, and now everybody has them.',
  ],
  tech: [
    'Worked right out of the pack.',
    'Still going strong after four months of daily use.',
    'I keep one at home and one in the car.',
    'Setting it up took me ten seconds.',
  ],
  wear: [
    'I reach for it almost every day.',
    'It still looks new after a whole season.',
    'Light, simple and well made.',
    'It goes with everything I own.',
  ],
}

/** Reasons to give four stars instead of five. */
export const wishes = [
  'I’d give five stars for a bigger size.',
  'I’d like it even better a dollar cheaper.',
  'A second choice on the shelf would be nice.',
  'I’m saving the fifth star for the next sale.',
  'It would make my day to have it in a two-pack.',
]

/**
 * First sentence of each review with three stars or fewer. One deck serves the ratings 1 to 3, so
 * a text has to suit both a lukewarm buyer and a disappointed one, and go with any ending of
 * `fair` or `poor`. With 13 texts, a product's 14th such review would repeat one.
 */
export const complaints = [
  'It’s fine, but I liked my old one better.',
  'Smaller than I had pictured.',
  'It was the last one on the shelf, and it showed.',
  'It didn’t last as long as I had hoped.',
  'Not as good as the one I bought last year.',
  'My family didn’t take to it.',
  'I can’t say what, but something was missing.',
  'It looked better in the picture.',
  'The first one was good, the second one wasn’t.',
  'I had read so many good things and expected more.',
  'It’s all right, but no more than that.',
  'My sister swears by it. I don’t.',
  'A second try didn’t change my mind.',
]

/**
 * An optional last sentence, added with a chance of 40 percent. `good` follows praise at five
 * stars, `fair` a complaint at three, and `poor` a complaint at one or two; four stars take one of
 * `wishes` instead.
 */
export const endings = {
  good: [
    'I found it on the first try, too.',
    'Hard to beat for the money.',
    'Please keep this in stock!',
    'With a coupon it was a steal.',
    'Thank you for carrying it.',
    'I’ve told everybody at work.',
  ],
  fair: [
    'For the price I can live with it.',
    'I might try another size next time.',
    'My husband likes it more than I do.',
    'I’ll give it another week, and then we’ll see.',
  ],
  poor: [
    'I’ll go back to what I know.',
    'The store took it back without a fuss.',
    'Maybe I got a bad one.',
    'I wouldn’t get it again.',
  ],
}

/**
 * Replies to about half of the reviews with one or two stars. They appear under the name of the
 * item's brand, whatever the product is, so they speak as "we" and name neither.
 */
export const answers = [
  'Thank you for telling us. We’d like to make this right: please write to us with the item number.',
  'We’re sorry to hear that. Our team is looking into it, and your store will gladly exchange it.',
  'That’s not how it should be. Please bring it back to any store, and we’ll find you a better one.',
]

/**
 * Has to stay at least as long as the highest result of `countFor`, 22, to keep a name from
 * appearing twice under one product. Each product starts with a full deck, so names do return from
 * product to product.
 */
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

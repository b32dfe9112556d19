/*
 * Checks that `readContent` gives undefined for a document without a usable content object, and
 * otherwise drops just the parts of the wrong type.
 */
import {readContent} from './contentDocument'

const shape = {title: 'text', ids: ['id'], items: [{ctaURL: 'text'}]} as const

it.each([undefined, '', '<html>', 'null', '[]', '{}', '{"content":5}', '{"content":[]}', {data: 'x'}])(
  'reads nothing from %j',
  data => expect(readContent(data, shape)).toBeUndefined(),
)

it.each([
  [
    {title: 'Hi', other: true},
    {title: 'Hi', other: true},
  ],
  [{title: {en: 'Hi'}, items: 'text'}, {}],
  [{ids: [1, null, '2', {}]}, {ids: [1, '2']}],
  [{items: [null, 'x', [], {ctaURL: 5}, {ctaURL: 'a'}]}, {items: [{}, {ctaURL: 'a'}]}],
])('keeps what is usable of %j, as text and as record', (content, kept) => {
  // `toStrictEqual` tells a missing field from one that is undefined, so unusable fields must
  // really be deleted.
  expect(readContent(JSON.stringify({content}), shape)).toStrictEqual(kept)
  expect(readContent({content}, shape)).toStrictEqual(kept)
})

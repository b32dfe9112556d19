import type {DimensionValue} from 'react-native'
import {getCMSImageURl} from '@/config/urls'
import type {HomeContentBlock} from '@/types/content'
import {keepShape, readContent, sizeOf} from '@/utils/contentDocument'
// Documents are written by hand, so any field of a block may be missing or have the wrong type.

export const readBlocks = (document: unknown) =>
  readContent<HomeContentBlock[]>(document, [{type: 'text'}]) ?? []

export const recordsOf = <Item>(list: unknown) =>
  keepShape<Item[]>(list, [{title: 'text', name: 'text', ctaType: 'text', ctaURL: 'text'}]) ?? []

export const idsOf = (list: unknown) => keepShape<(string | number)[]>(list, ['id'])?.map(String) ?? []

export const textOf = (value: unknown) => keepShape<string>(value, 'text')

/** A width in points or percent ("50%"). */
export const widthOf = (value: unknown): DimensionValue | undefined => {
  const size = sizeOf(value, 0)
  if (size === 0) return undefined
  return String(value).trim().endsWith('%') ? `${size}%` : size
}

export const contentPicture = (path?: string) => ({uri: path ? `${getCMSImageURl()}${path}` : undefined})

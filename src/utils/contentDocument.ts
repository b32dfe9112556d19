import {log} from '@/platform/log'
import type {ContentDocument} from '@/types/content'
import {isRecord} from './records'

/** What a value must be: a text, an id (text or number), a list of something, or a record with such fields. */
export type Shape = 'text' | 'id' | readonly [Shape] | {readonly [field: string]: Shape}

const conform = (value: unknown, shape: Shape): unknown => {
  if (shape === 'text') return typeof value === 'string' ? value : undefined
  if (shape === 'id') return typeof value === 'string' || typeof value === 'number' ? value : undefined
  if (Array.isArray(shape)) {
    if (!Array.isArray(value)) return undefined
    return value.map(entry => conform(entry, shape[0])).filter(entry => entry !== undefined)
  }
  if (!isRecord(value)) return undefined
  const record = {...value}
  for (const [field, fieldShape] of Object.entries(shape)) {
    record[field] = conform(value[field], fieldShape)
    if (record[field] === undefined) delete record[field]
  }
  return record
}

/** The value without the fields and list entries that lack their shape. Fields that the shape doesn't name stay. */
export const keepShape = <Value>(value: unknown, shape: Shape) => conform(value, shape) as Value | undefined

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch (error) {
    log('Unusable content document:', error)
    return undefined
  }
}

/**
 * The `content` of a document, given as its JSON text or as the record; nothing where it can't be used.
 * `shape` is `{}` for any record, `[{}]` for a list of records.
 */
export const readContent = <Content>(data: unknown, shape: Shape = {}): Content | undefined => {
  const document = data && typeof data === 'string' ? parse(data) : data
  return keepShape<ContentDocument<Content>>(document, {content: shape})?.content
}

/** A size comes as a number or as a text. */
export const sizeOf = (value: unknown, otherwise: number) => {
  const size = Number.parseFloat(String(value))
  return size > 0 ? size : otherwise
}

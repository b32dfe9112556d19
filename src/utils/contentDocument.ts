import {log} from '@/platform/log'
import type {ContentDocument} from '@/types/content'
import {isRecord} from './records'

/** The expected type of a value: a string, an id (string or number), a list, or an object with given fields. */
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

/** Returns the value without fields and list entries of the wrong type. Fields that `shape` lacks are kept. */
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
 * Returns the `content` of a document, which may be JSON text or an object. Undefined if it is invalid. `shape` is `{}`
 * for any object, `[{}]` for a list of objects.
 */
export const readContent = <Content>(data: unknown, shape: Shape = {}): Content | undefined => {
  const document = data && typeof data === 'string' ? parse(data) : data
  return keepShape<ContentDocument<Content>>(document, {content: shape})?.content
}

/** The size may be a number or a string. */
export const sizeOf = (value: unknown, otherwise: number) => {
  const size = Number.parseFloat(String(value))
  return size > 0 ? size : otherwise
}

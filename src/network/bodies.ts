import {isRecord} from '@/utils/records'

/** Tells whether the body of a success is what its call asks for. */
export type BodyCheck = (body: unknown) => boolean

export const isFilledRecord: BodyCheck = body => isRecord(body) && Object.keys(body).length > 0

/** A record with a value in at least one of the fields. */
export const isRecordWith =
  (...fields: string[]): BodyCheck =>
  body =>
    isRecord(body) && fields.some(field => Boolean(body[field]))

export const isList: BodyCheck = Array.isArray

/** For calls whose status says it all: the body may be missing, but a page is somebody else's answer. */
export const isAcknowledgement: BodyCheck = body => body === '' || isRecord(body)

/** A content document: its JSON text, or a record around it. */
export const isDocument: BodyCheck = body =>
  typeof body === 'string' ? /^\s*[{[]/.test(body) : isFilledRecord(body)

/**
 * The services send `null` for a field that they lack, and now and then in a list. Left out on arrival, such a field
 * is just missing, as the records' types say, and no reader needs to know of `null`.
 */
export const withoutNulls = <Body>(body: Body): Body => {
  if (Array.isArray(body)) return body.filter(entry => entry !== null).map(withoutNulls) as Body
  if (!isRecord(body)) return body
  const fields = Object.entries(body).filter(([, value]) => value !== null)
  return Object.fromEntries(fields.map(([name, value]) => [name, withoutNulls(value)])) as Body
}

import {isRecord} from '@/utils/records'

/** Whether the body of a successful response is what the call expects. */
export type BodyCheck = (body: unknown) => boolean

export const isFilledRecord: BodyCheck = body => isRecord(body) && Object.keys(body).length > 0

/** A record with a value in at least one of the fields. */
export const isRecordWith =
  (...fields: string[]): BodyCheck =>
  body =>
    isRecord(body) && fields.some(field => Boolean(body[field]))

export const isList: BodyCheck = Array.isArray

/** For calls that only need the status. The body may be empty, but an HTML page isn't from the service. */
export const isAcknowledgement: BodyCheck = body => body === '' || isRecord(body)

/** A content document: its JSON text, or an object that contains it. */
export const isDocument: BodyCheck = body =>
  typeof body === 'string' ? /^\s*[{[]/.test(body) : isFilledRecord(body)

/**
 * The services send `null` for missing fields, and sometimes in lists. It is removed from every response, so that the
 * data matches its types and no other code has to handle `null`.
 */
export const withoutNulls = <Body>(body: Body): Body => {
  if (Array.isArray(body)) return body.filter(entry => entry !== null).map(withoutNulls) as Body
  if (!isRecord(body)) return body
  const fields = Object.entries(body).filter(([, value]) => value !== null)
  return Object.fromEntries(fields.map(([name, value]) => [name, withoutNulls(value)])) as Body
}

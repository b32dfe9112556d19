/** Tells whether the body of a success is what its call asks for. */
export type BodyCheck = (body: unknown) => boolean

const isRecord = (body: unknown): body is Record<string, unknown> =>
  typeof body === 'object' && body !== null && !Array.isArray(body)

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

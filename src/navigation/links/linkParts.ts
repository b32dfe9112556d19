import {decodeUrlPart} from '@/config/urls'

/** The text after the last "/" of the path. A "/" in the query is ignored. */
export const getParamValue = (text: string) => text.slice(withoutQuery(text).lastIndexOf('/') + 1)

/** The text up to and including the first "//". */
export const getSchemaValue = (text?: string) => `${text?.split('//', 1)[0] ?? ''}//`

export const withoutQuery = (link: string) => link.split(/[?#]/, 1)[0]

export const queryOf = (link: string) => new URLSearchParams(/\?([^#]*)/.exec(link)?.[1])

/**
 * The id at the end of a link, decoded, because the URL builders encode it again. "." and ".." are rejected: in a
 * request they would lead to another URL.
 */
export const idOf = (link: string) => {
  const id = decodeUrlPart(getParamValue(link))
  return id === '.' || id === '..' ? '' : id
}

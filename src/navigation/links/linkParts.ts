import {decodeUrlPart} from '../../config/urls'

/** The text after the path's last "/": one in the query counts for nothing. */
export const getParamValue = (text: string) => text.slice(withoutQuery(text).lastIndexOf('/') + 1)

/** The text up to and with the first "//". */
export const getSchemaValue = (text?: string) => `${text?.split('//', 1)[0] ?? ''}//`

export const withoutQuery = (link: string) => link.split(/[?#]/, 1)[0]

export const queryOf = (link: string) => new URLSearchParams(/\?([^#]*)/.exec(link)?.[1])

/**
 * The id that a link ends with, decoded once: the URL builders encode it again. A dot segment is none, for it
 * would lead to another address.
 */
export const idOf = (link: string) => {
  const id = decodeUrlPart(getParamValue(link))
  return id === '.' || id === '..' ? '' : id
}

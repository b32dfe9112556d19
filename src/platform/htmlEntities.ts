/*
 * Decodes HTML entities on a phone, such as `&amp;` to `&`.
 */
import {decode} from 'html-entities'

export const decodeEntities = (text: string): string => decode(text)

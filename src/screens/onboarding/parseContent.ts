import {getLocalizedString} from '../../localization/localization'
import type {ContentDocument} from '../../types/content'
import {showErrorAlert} from '../../utils/alerts'

/**
 * Reads a content document, which arrives as JSON text. One that can't be used gives nothing, and the shopper is told.
 */
export const parseContent = <Content, Used>(
  data: unknown,
  pick: (content: Content | undefined) => Used | undefined,
): Used | undefined => {
  try {
    const {content}: ContentDocument<Content> = JSON.parse(data as string)
    const used = pick(content)
    if (used) return used
  } catch (error) {
    console.log('Unusable content document:', error)
  }
  showErrorAlert(getLocalizedString('error.message'))
  return undefined
}

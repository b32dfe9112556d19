import {getWhatsNewContentDetails} from '@/api/content'
import {normalizeWhatsNewContentResponse} from '@/normalize/content'
import {whatsNewContentFailure, whatsNewContentSuccess} from '@/slices/whatsNewContent'
import {recordWorkflow} from './workflow'

export const fetchWhatsNewContent = recordWorkflow({
  api: getWhatsNewContentDetails,
  normalize: normalizeWhatsNewContentResponse,
  success: whatsNewContentSuccess,
  // Without a message, even an empty one, a failure would look like a document that is still loading.
  failure: ({errorMessage = ''}) => whatsNewContentFailure({errorMessage}),
})

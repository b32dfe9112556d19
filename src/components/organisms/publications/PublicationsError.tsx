/*
 * Decides which status codes count as a publications error and renders the message for them.
 */
import {ServiceError} from '@/components/toasts/ServiceError'

/** After a 400 the publications stay visible. */
export const isPublicationsError = (statusCode = 0) => statusCode > 400

export function PublicationsError({statusCode}: {statusCode?: number}) {
  return <ServiceError forScreen="Publications" statusCode={statusCode} />
}

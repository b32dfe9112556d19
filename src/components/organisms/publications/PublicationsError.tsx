import {ServiceError} from '@/components/toasts/ServiceError'

/** A 400 leaves the publications standing. */
export const isPublicationsError = (statusCode = 0) => statusCode > 400

export function PublicationsError({statusCode}: {statusCode?: number}) {
  return <ServiceError forScreen="Publications" statusCode={statusCode} />
}

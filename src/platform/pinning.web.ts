/**
 * Gives browser code the same pinning functions as a phone, but ignores the hosts and never calls
 * the listener.
 */
export type PinnedHosts = Record<string, {includeSubdomains: boolean; publicKeyHashes: string[]}>

/** A browser checks certificates itself. */
export const pinHosts = async (_hosts: PinnedHosts): Promise<void> => undefined

export const onPinningFailure = (_listener: (host: string) => void): (() => void) => {
  return () => undefined
}

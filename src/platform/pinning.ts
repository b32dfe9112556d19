import {addSslPinningErrorListener, initializeSslPinning} from 'react-native-ssl-public-key-pinning'

export type PinnedHosts = Record<string, {includeSubdomains: boolean; publicKeyHashes: string[]}>

/** Pins the public keys of these hosts. Rejects if the record is invalid. */
export const pinHosts = (hosts: PinnedHosts): Promise<void> => initializeSslPinning(hosts)

/** Calls the listener with each host whose certificate matches none of its pinned keys. */
export const onPinningFailure = (listener: (host: string) => void): (() => void) => {
  const subscription = addSslPinningErrorListener(({serverHostname}) => listener(serverHostname))
  return () => subscription.remove()
}

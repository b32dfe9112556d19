import {addSslPinningErrorListener, initializeSslPinning} from 'react-native-ssl-public-key-pinning'

export type PinnedHosts = Record<string, {includeSubdomains: boolean; publicKeyHashes: string[]}>

/** From now on these hosts are trusted with one of their keys only. Rejects when the record is of no use. */
export const pinHosts = (hosts: PinnedHosts): Promise<void> => initializeSslPinning(hosts)

/** Tells the host whose certificate had none of its keys. */
export const onPinningFailure = (listener: (host: string) => void): (() => void) => {
  const subscription = addSslPinningErrorListener(({serverHostname}) => listener(serverHostname))
  return () => subscription.remove()
}

import {Image} from 'react-native'
import {getPictureHeaders} from '../pictureAccess'
import type {RemoteImageProps} from '../RemoteImage'

/** Shows what would be asked for: `source` with its address and headers. */
export const RemoteImage = ({source, ...props}: RemoteImageProps) => {
  const uri = source?.uri
  return <Image {...(props as object)} source={uri ? {uri, headers: getPictureHeaders(uri)} : undefined} />
}

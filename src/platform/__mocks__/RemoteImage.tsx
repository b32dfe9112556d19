import {Image} from 'react-native'
import {getPictureHeaders} from '../pictureAccess'
import type {RemoteImageProps} from '../RemoteImage'

/** Its `source` contains the URL and headers that would be requested. */
export const RemoteImage = ({source, ...props}: RemoteImageProps) => {
  const uri = source?.uri
  return <Image {...(props as object)} source={uri ? {uri, headers: getPictureHeaders(uri)} : undefined} />
}

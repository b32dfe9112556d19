import {Image} from 'react-native'
import {getPictureHeaders} from '../pictureAccess'
import type {RemoteImageProps} from '../RemoteImage'

/** Shows what would be asked for: `source` with its address and headers. */
export const RemoteImage = ({source, ...props}: RemoteImageProps) => {
  const uri = typeof source === 'object' ? source.uri : undefined
  const picture = uri
    ? {uri, headers: getPictureHeaders(uri)}
    : typeof source === 'number'
      ? source
      : undefined
  return <Image {...(props as object)} source={picture} />
}

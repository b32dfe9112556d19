import {Image, type ImageProps} from 'expo-image'
import {getPictureHeaders} from './pictureAccess'

export type RemoteImageProps = Omit<ImageProps, 'source'> & {source?: {uri?: string | null} | number}

/** A picture from a server, kept by the rules of its answer. It adds the API's key where the API is asked. */
export const RemoteImage = ({source, ...props}: RemoteImageProps) => {
  const uri = typeof source === 'object' ? source.uri : undefined
  const picture = uri
    ? {uri, headers: getPictureHeaders(uri)}
    : typeof source === 'number'
      ? source
      : undefined
  return <Image {...props} source={picture} />
}

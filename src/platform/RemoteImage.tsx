import {Image, type ImageProps} from 'expo-image'
import {getPictureHeaders} from './pictureAccess'

export type RemoteImageProps = Pick<
  ImageProps,
  'accessibilityLabel' | 'alt' | 'contentFit' | 'draggable' | 'recyclingKey' | 'style' | 'testID'
> & {
  source?: {uri?: string | null}
  contentPosition?: 'center' | 'top' | 'right' | 'bottom' | 'left'
  onLoad?: () => void
  onError?: (event: {error: string}) => void
}

/** A cached image from a server. Requests to the API's host get the API key as a header. */
export const RemoteImage = ({source, ...props}: RemoteImageProps) => {
  const uri = source?.uri
  return <Image {...props} source={uri ? {uri, headers: getPictureHeaders(uri)} : undefined} />
}

import {useState} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'
import {RemoteImage} from '@/platform/RemoteImage'

type ProductImageProps = {
  imageURL?: string | null
  /** The picture's size and place. */
  styles?: StyleProp<ViewStyle>
  resizeMode?: 'contain' | 'cover'
  accessibilityLabel?: string
  testID?: string
}

/** A product image. Its box is tinted until the image has loaded, and stays tinted without an image. */
export function ProductImage({
  imageURL,
  styles: box,
  resizeMode = 'contain',
  accessibilityLabel,
  testID,
}: ProductImageProps) {
  const [loadedURL, setLoadedURL] = useState<string>()
  return (
    <View testID={testID} style={[(!imageURL || loadedURL !== imageURL) && styles.waiting, box]}>
      {imageURL ? (
        // `recyclingKey`, because a recycled tile must not show the last product's image while its own loads.
        <RemoteImage
          recyclingKey={imageURL}
          source={{uri: imageURL}}
          contentFit={resizeMode}
          accessibilityLabel={accessibilityLabel}
          draggable={false}
          onLoad={() => setLoadedURL(imageURL)}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  waiting: {borderRadius: WD(8), backgroundColor: readColor(Core.Neutral.n15)},
})

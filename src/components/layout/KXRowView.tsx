/*
 * Lays out a pressable list row in three columns: a round picture, the texts and an arrow, with an
 * optional line beneath. The `show...` flags decide which parts appear, regardless of whether
 * their content was passed. `isExploreAddView` switches the row to a second look, in which the
 * caller draws the icon and a bold heading stands above the title.
 */
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {RemoteImage} from '@/platform/RemoteImage'
import {Touchable} from '../buttons/Touchable'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {HD, KX, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'

export const rowViewMainViewTestId = 'KXRowView:MainView'
export const rowViewLeftViewTestId = 'KXRowView:LeftView'
export const rowViewTitleTestId = 'KXRowView:Title'
export const rowViewRightButtonTestId = 'KXRowView:RightIcon'
export const subTitleTextTestId = 'KXRowView:SubTitleText'

type KXRowViewProps = {
  title?: string
  /**
   * Without a handler the row is still a Touchable, but a press does nothing.
   */
  onPress?: () => void
  /**
   * Also needed for the caller's icon: with `isExploreAddView` alone, the heading appears but the
   * left column stays out.
   */
  showLeftImage?: boolean
  /**
   * Ignored when `isExploreAddView` is set, because `renderLocalAssetsImage` fills the circle
   * then.
   */
  imageURL?: string
  /** Renders the caller's icon on the left and a heading above the title. */
  isExploreAddView?: boolean
  renderLocalAssetsImage?: () => ReactNode
  /**
   * Rendered only with `isExploreAddView`. It isn't checked for being empty, so a missing heading
   * still leaves an empty Text above the title.
   */
  titleHeader?: string
  /**
   * `subTitleText` has no effect unless this is true.
   */
  showSubTitle?: boolean
  subTitleText?: string
  subTitleTextStyle?: StyleProp<TextStyle>
  showRightIcon?: boolean
  /**
   * The line is drawn outside the padded row, so it runs across the full width.
   */
  showDivider?: boolean
  /**
   * Goes to the inner row, after its own style, and therefore can override its height or paddings.
   * The Touchable and the divider don't get it.
   */
  orderDetailsStyle?: StyleProp<ViewStyle>
}

export default function KXRowView({
  title = '',
  onPress,
  showLeftImage = false,
  imageURL = '',
  isExploreAddView = false,
  renderLocalAssetsImage,
  titleHeader = '',
  showSubTitle = false,
  subTitleText,
  subTitleTextStyle,
  showRightIcon = false,
  showDivider = false,
  orderDetailsStyle,
}: KXRowViewProps) {
  return (
    <Touchable onPress={() => onPress?.()}>
      <View style={[styles.row, orderDetailsStyle]} testID={rowViewMainViewTestId}>
        {showLeftImage && (
          <View style={styles.left} testID={rowViewLeftViewTestId}>
            <View style={[styles.circle, isExploreAddView && styles.whiteCircle]}>
              {isExploreAddView ? (
                renderLocalAssetsImage?.()
              ) : (
                <RemoteImage
                  accessibilityLabel=""
                  source={{uri: imageURL}}
                  contentFit="contain"
                  style={styles.picture}
                />
              )}
            </View>
          </View>
        )}
        <View style={styles.middle}>
          {isExploreAddView && (
            <Text accessibilityLabel={titleHeader} style={KXStyle.preset06_bold}>
              {titleHeader}
            </Text>
          )}
          <Text accessibilityLabel={title} style={styles.title} testID={rowViewTitleTestId}>
            {title}
          </Text>
          {showSubTitle && (
            <Text style={[KXStyle.preset09, subTitleTextStyle]} testID={subTitleTextTestId}>
              {subTitleText}
            </Text>
          )}
        </View>
        <View style={styles.right}>
          {showRightIcon && (
            <Glyphs.RightCaratIcon
              size={14}
              color={readColor(Core.Neutral.n90)}
              testID={rowViewRightButtonTestId}
            />
          )}
        </View>
      </View>
      {showDivider && <View style={styles.divider} />}
    </Touchable>
  )
}

/**
 * The circle has no size of its own and grows around its content, so this number also sets the
 * circle's size when a remote picture is shown.
 */
const pictureSize = 70

/**
 * `middle` and `right` divide the width that the picture and the gaps leave, and their shares add
 * up to 1: of 200 points the texts get 165 and the arrow 35. The right column is rendered even
 * without an arrow, so titles wrap at the same width in both cases.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: WD(16),
    minHeight: HD(60),
    paddingHorizontal: WD(20),
    paddingVertical: HD(12),
  },
  left: {alignItems: 'flex-start', justifyContent: 'center'},
  circle: {borderRadius: WD(35), overflow: 'hidden', backgroundColor: readColor(Core.Neutral.n10)},
  whiteCircle: {backgroundColor: readColor(Core.white)},
  picture: {width: pictureSize, height: pictureSize},
  middle: {flex: 0.825, alignItems: 'flex-start', justifyContent: 'center'},
  title: {
    ...KXStyle.preset07,
    fontSize: KX(16),
    lineHeight: HD(20),
    color: readColor(Core.Neutral.n90),
  },
  right: {flex: 0.175, alignItems: 'flex-end', justifyContent: 'center'},
  divider: {height: 2, backgroundColor: readColor(Core.Neutral.n15)},
})

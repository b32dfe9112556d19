/*
 * Shows a question or notice in a popup, with a cross, a row of two buttons and a row with a
 * single button that can each be switched on or off. The brand picks one of two looks on each
 * render. One description of the cancel button serves both rows, so either of them ends in
 * `cancelBtnClick`. Nothing here hides the alert after a press: the handlers have to make the
 * owner stop rendering it.
 */
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewProps} from 'react-native'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import KXButton from '../buttons/KXButton'
import {reachBeyond} from '../buttons/Touchable'
import {Core, readColor} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'
import {AlertCard} from './AlertCard'
import {KXPopup} from './KXPopup'

type KXAlertProps = ViewProps & {
  title?: string
  subtitle?: string
  /** Without a title there is no primary button. */
  okBtnTitle?: string | false
  cancelBtnTitle?: string
  okBtnClick?: () => void
  cancelBtnClick?: () => void
  crossBtnClick?: () => void
  /**
   * Shows the cross, and thereby also decides what the back button does.
   */
  showIcon?: boolean
  /**
   * Independent of `showSingleButton`: with both true the cancel title is drawn twice, once in
   * each row.
   */
  showBothButton?: boolean
  showSingleButton?: boolean
  isZVLocationAlert?: boolean
  /**
   * Widens the side margins like `isZVLocationAlert`, from 16 to 24, and also lowers the primary
   * button's share of the row from 0.75 to 0.5.
   */
  isProfileSuccessAlert?: boolean
}

/**
 * `rest` is spread before the card's own props, so a caller's `testID` doesn't replace the one set
 * here. For a lone button the caller has to turn `showBothButton` off as well as
 * `showSingleButton` on, because the row of two is the default.
 */
export function KXAlert({
  title,
  subtitle,
  okBtnTitle,
  cancelBtnTitle,
  okBtnClick,
  cancelBtnClick,
  crossBtnClick,
  showIcon = true,
  showBothButton = true,
  showSingleButton = false,
  isZVLocationAlert = false,
  isProfileSuccessAlert = false,
  ...rest
}: KXAlertProps) {
  const look = isAppZV() ? looksZV : looksKX
  // The Escape key and Android's back button act like the close button or, without one, like the only button.
  const onlyButton = showBothButton ? undefined : cancelBtnClick
  // With the cross hidden and both buttons shown this is undefined, so a close request does
  // nothing and the question has to be answered by a button. With the cross shown, its handler is
  // taken even if it is missing; the cancel handler doesn't step in.
  const close = showIcon ? crossBtnClick : onlyButton
  // `as const` keeps `type` and `size` as literals. As plain strings they wouldn't fit the props
  // of `KXButton`.
  const cancelButton = {
    type: 'emphasisLink',
    size: 'small',
    title: cancelBtnTitle,
    onPress: () => cancelBtnClick?.(),
    testID: 'KXAlert:CancelBtnClick',
  } as const
  return (
    <KXPopup testID="KXALert:Popup" accessibilityLabel={title} onRequestClose={() => close?.()}>
      <AlertCard
        {...rest}
        title={title}
        subtitle={subtitle}
        showCross={showIcon}
        crossLabel={getLocalizedString('accessibilityLabel.closeButton')}
        onCrossPress={crossBtnClick}
        testID="KXAlert:RenderAlert"
        subtitleTestID="KXAlert:Subtitle"
      >
        <View style={styles.separator} testID="KXALert:Separator" />
        {showBothButton && (
          <View
            style={[styles.footer, (isZVLocationAlert || isProfileSuccessAlert) && styles.widerSides]}
            testID="KXAlert:Footer"
          >
            {/* A title of one space hides the button but keeps its space. */}
            {cancelBtnTitle === ' ' ? (
              <View />
            ) : (
              <KXButton {...cancelButton} style={styles.link} textStyle={look.link} />
            )}
            {okBtnTitle ? (
              <KXButton
                type={look.primaryType}
                size="small"
                title={okBtnTitle}
                onPress={() => okBtnClick?.()}
                style={[styles.primary, look.primary, isProfileSuccessAlert ? styles.half : styles.most]}
                textStyle={look.primaryTitle}
                testID="KXALert:PrimaryButton"
              />
            ) : null}
          </View>
        )}
        {showSingleButton && (
          <View style={styles.singleFooter} testID="KXAlert:Footer">
            <KXButton
              {...cancelButton}
              style={styles.singleLink}
              textStyle={[look.link, styles.singleLinkTitle]}
            />
          </View>
        )}
      </AlertCard>
    </KXPopup>
  )
}

/**
 * Holds what differs between the brands. `primary` is merged after `styles.primary`, so it only
 * needs to add the fill.
 */
type Look = {
  link: TextStyle
  primaryType: 'emphasisBold' | 'emphasisLink'
  primary: {backgroundColor: string}
  primaryTitle: StyleProp<TextStyle>
}

const looksKX: Look = {
  link: {...KXStyle.preset08_bold, textDecorationLine: 'underline'},
  primaryType: 'emphasisBold',
  primary: {backgroundColor: readColor(Core.Primary.p60)},
  primaryTitle: {
    ...KXStyle.preset08_bold,
    color: readColor(Core.white),
    marginHorizontal: WD(6),
    textAlign: 'center',
    textDecorationLine: 'none',
  },
}

/**
 * `emphasisLink` brings a transparent background and an underlined title. `primary` fills the
 * background again and `primaryTitle` removes the underline, so this still looks like a filled
 * button.
 */
const looksZV: Look = {
  link: {...KXStyle.preset06, textDecorationLine: 'none'},
  primaryType: 'emphasisLink',
  primary: {backgroundColor: readColor(Core.Primary.p70)},
  primaryTitle: {
    ...KXStyle.preset06,
    color: readColor(Core.white),
    marginHorizontal: 0,
    textAlign: 'center',
    textDecorationLine: 'none',
  },
}

/**
 * In `primary`, `height: 'auto'` replaces the fixed height of a small button. `fitTitle` in
 * `KXButton` then compares with `Number('auto')`, which is NaN, and leaves the style alone, so 44
 * remains a lower limit. `most` and `half` are shares of the width that the cancel link leaves
 * free: factors that add up to less than 1 don't use up all of it.
 */
const styles = StyleSheet.create({
  separator: {height: HD(1), backgroundColor: readColor(Core.Neutral.n15)},
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: WD(16),
    marginVertical: HD(16),
    marginHorizontal: WD(16),
  },
  widerSides: {marginHorizontal: WD(24)},
  link: {...reachBeyond(0, HD(12)), flexShrink: 1, alignItems: 'center', justifyContent: 'center'},
  // Grows with its title at large system font sizes.
  primary: {
    height: 'auto',
    minHeight: HD(44),
    paddingVertical: HD(4),
    paddingHorizontal: 0,
    borderRadius: WD(4),
    alignItems: 'center',
    justifyContent: 'center',
  },
  most: {flex: 0.75},
  half: {flex: 0.5, minWidth: WD(168)},
  singleFooter: {marginBottom: HD(8), marginHorizontal: WD(16)},
  singleLink: {
    minHeight: HD(44),
    paddingHorizontal: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  singleLinkTitle: {textAlign: 'center', textDecorationLine: 'none'},
})

/*
 * Lays out a popup with a card, a separator and up to two stacked buttons. It keeps no state: a
 * press only calls the caller's callback, and the alert disappears when the caller stops rendering
 * it. The brand changes just the text styles of the buttons.
 */
import {StyleSheet, View} from 'react-native'
import {AlertCard} from '@/components/alerts/AlertCard'
import {KXPopup} from '@/components/alerts/KXPopup'
import KXButton from '@/components/buttons/KXButton'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'

type KXLoginAlertProps = {
  /**
   * Doubles as the popup's accessibility label.
   */
  title?: string
  subtitle?: string
  /** Without a text there is no primary button. */
  okBtnTitle?: string
  /**
   * The cancel button does not depend on this text: it is rendered with the footer even if the
   * title is missing.
   */
  cancelBtnTitle?: string
  /**
   * The button callbacks are called with `?.`, so a press without one does nothing.
   */
  okBtnClick?: () => void
  cancelBtnClick?: () => void
  /**
   * Serves both the cross on the card and the popup's own close request, so one handler covers
   * each way of leaving without an answer.
   */
  crossBtnClick?: () => void
  /**
   * Switches the cross of the card, not a picture.
   */
  showIcon?: boolean
  /**
   * False removes the whole footer, the primary button included, which leaves the cross and the
   * close request as ways out.
   */
  showBothButton?: boolean
}

/** An alert with stacked buttons, shown for as long as it is rendered. */
export function KXLoginAlert({
  title,
  subtitle,
  okBtnTitle,
  cancelBtnTitle,
  okBtnClick,
  cancelBtnClick,
  crossBtnClick,
  showIcon = true,
  showBothButton = true,
}: KXLoginAlertProps) {
  const isZV = isAppZV()
  return (
    <KXPopup testID="KXLoginAlert:Popup" accessibilityLabel={title} onRequestClose={() => crossBtnClick?.()}>
      <AlertCard
        title={title}
        subtitle={subtitle}
        showCross={showIcon}
        crossLabel={getLocalizedString('accessibilityLabel.crossIconClick')}
        onCrossPress={crossBtnClick}
        testID="KXLoginAlert:RenderAlert"
        subtitleTestID="KXLoginAlert:Subtitle"
      >
        <View style={styles.separator} testID="KXLoginAlert:Separator" />
        {showBothButton && (
          <View style={styles.footer} testID="KXAlert:Footer">
            {okBtnTitle ? (
              <KXButton
                type="emphasisBrand"
                size="small"
                title={okBtnTitle}
                onPress={() => okBtnClick?.()}
                style={styles.primary}
                textStyle={isZV && styles.primaryTitleZV}
                testID="KXALert:PrimaryButton"
              />
            ) : null}
            <KXButton
              type="emphasisLink"
              size="small"
              title={cancelBtnTitle}
              onPress={() => cancelBtnClick?.()}
              textStyle={[isZV ? KXStyle.preset06 : KXStyle.preset08_bold, styles.link]}
              testID="KXAlert:CancelBtnClick"
            />
          </View>
        )}
      </AlertCard>
    </KXPopup>
  )
}

/**
 * The order of the styles matters. `primaryTitleZV` spreads its preset first, so that its own
 * margin and colour win, and `link` comes last in the cancel button's array, so that its missing
 * underline wins over the preset.
 */
const styles = StyleSheet.create({
  separator: {height: 1, backgroundColor: readColor(Core.Neutral.n15)},
  footer: {gap: HD(4), margin: WD(16), marginBottom: HD(8)},
  primary: {minWidth: WD(108)},
  primaryTitleZV: {...KXStyle.preset06, marginHorizontal: WD(10), color: readColor(Core.white)},
  link: {textDecorationLine: 'none'},
})

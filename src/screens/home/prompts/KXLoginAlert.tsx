import {StyleSheet, View} from 'react-native'
import {Glyphs} from '../../../assets/icons/Glyphs'
import {KXPopup} from '../../../components/alerts/KXPopup'
import KXButton from '../../../components/buttons/KXButton'
import {reachBeyond, Touchable} from '../../../components/buttons/Touchable'
import {Text} from '../../../components/text/Text'
import {Core, readColor} from '../../../components/tokens/colors'
import {HD, WD} from '../../../components/tokens/scaling'
import {KXStyle} from '../../../components/tokens/textPresets'
import {isAppZV} from '../../../config/brand'
import {getLocalizedString} from '../../../localization/localization'

type KXLoginAlertProps = {
  title?: string
  subtitle?: string
  /** Without a text there is no primary button. */
  okBtnTitle?: string
  cancelBtnTitle?: string
  okBtnClick?: () => void
  cancelBtnClick?: () => void
  crossBtnClick?: () => void
  showIcon?: boolean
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
      <View style={styles.card} testID="KXLoginAlert:RenderAlert">
        <View style={styles.header} testID="KXAlert:Header">
          <Text
            accessibilityRole="header"
            style={[isZV ? KXStyle.preset06_bold : KXStyle.preset04_bold, styles.title]}
          >
            {title}
          </Text>
          {showIcon && (
            <Touchable
              accessibilityLabel={getLocalizedString('accessibilityLabel.crossIconClick')}
              onPress={() => crossBtnClick?.()}
              style={reachBeyond(WD(14))}
              testID="KXAlert:CrossBtnClick"
            >
              <Glyphs.CloseIcon size={16} color={readColor(Core.Neutral.n90)} />
            </Touchable>
          )}
        </View>
        <Text style={styles.subtitle} testID="KXLoginAlert:Subtitle">
          {subtitle}
        </Text>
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
      </View>
    </KXPopup>
  )
}

const styles = StyleSheet.create({
  card: {width: '90%', borderRadius: WD(8), backgroundColor: readColor(Core.white)},
  header: {flexDirection: 'row', alignItems: 'center', gap: WD(16), margin: WD(16)},
  title: {flex: 1},
  subtitle: {
    ...KXStyle.preset08,
    marginHorizontal: WD(16),
    marginBottom: HD(16),
    color: readColor(Core.Neutral.n80),
  },
  separator: {height: 1, backgroundColor: readColor(Core.Neutral.n15)},
  footer: {gap: HD(4), margin: WD(16), marginBottom: HD(8)},
  primary: {minWidth: WD(108)},
  primaryTitleZV: {...KXStyle.preset06, marginHorizontal: WD(10), color: readColor(Core.white)},
  link: {textDecorationLine: 'none'},
})

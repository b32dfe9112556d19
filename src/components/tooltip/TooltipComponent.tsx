import {type ReactNode, useEffect, useState} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {useIsFocused} from '@/hooks/useFocus'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {openUrl} from '@/platform/links'
import {useAppSelector} from '@/slices/hooks'
import {setCouponsTabToolTipFlag, setRedeemCouponsToolTipFlag} from '@/utils/couponTooltips'
import {CloseButton} from '../buttons/CloseButton'
import {reachBeyond} from '../buttons/Touchable'
import {ModalWindow} from '../sheet/ModalWindow'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'
import {Bubble} from './Bubble'
import type {TooltipPosition} from './placement'
import {useAnchor} from './useAnchor'

export const TooltipComponentTestID = {
  TooltipText: 'TooltipComponentTestID:TooltipText',
  CloseButton: 'TooltipComponentTestID:CloseButton',
  ToolTipLinkButton: 'ToolTip:Link',
}

type TooltipComponentProps = {
  /** The element that the bubble points at. */
  children: ReactNode
  tooltipText?: string
  /** A URL that is shown as a link after the text. */
  tooltipUrl?: string
  /** The text after the link. */
  tooltipText2?: string
  /** True for the tooltip of the coupons tab. Closing any other tooltip also marks that of the redeem link as seen. */
  onTabs?: boolean
  position?: TooltipPosition
  textColor?: string
  backgroundColor?: string
  /** If false, a tap outside the bubble closes it. */
  isCrossVisible?: boolean
  /** Called after the tooltip was closed. */
  handleToolTip?: () => void
  /** The minimum distance between the arrow and the bubble's sides. Ignored with `onTabs`. */
  adjustment?: number
  /** Opens the tooltip when it turns true; it never closes it. */
  showTooltip?: boolean
  marginStart?: number
}

const closeLabel = 'close tooltip'

const isCouponsTabHintWanted = () =>
  LocalStorage.getItem(StorageKeys.IS_COUPONS_TAB_TOOLTIP_VISIBLE) === 'true'

export function TooltipComponent({
  children,
  tooltipText,
  tooltipUrl,
  tooltipText2,
  onTabs = true,
  position = 'top',
  textColor = readColor(Core.white),
  backgroundColor = readColor(Core.Primary.p60),
  isCrossVisible = true,
  handleToolTip,
  adjustment = 30,
  showTooltip = false,
  marginStart = 0,
}: TooltipComponentProps) {
  const [isOpen, setIsOpen] = useState(showTooltip)
  const {isWelcomeScreenVisible} = useAppSelector(state => state.newUserReducer)

  useEffect(() => {
    if (showTooltip) setIsOpen(true)
  }, [showTooltip])

  useEffect(() => {
    if (isWelcomeScreenVisible && isCouponsTabHintWanted()) setIsOpen(true)
  }, [isWelcomeScreenVisible])

  const close = () => {
    setIsOpen(false)
    if (onTabs) setCouponsTabToolTipFlag(false)
    else setRedeemCouponsToolTipFlag(false)
    handleToolTip?.()
  }

  const openLink = (url: string) => {
    setIsOpen(false)
    // Ignored if no app can open the URL.
    openUrl(url).catch(() => undefined)
  }

  // A tab's button counts as hidden while another tab is open, so its tooltip doesn't wait for the focus.
  const isFocused = useIsFocused() || onTabs
  const isShown = isOpen && isFocused
  const {ref: anchorRef, ...anchor} = useAnchor(isShown)
  const textLook = [KXStyle.preset09_bold, {color: textColor}]
  return (
    <>
      <View ref={anchorRef} collapsable={false}>
        {children}
      </View>
      <ModalWindow visible={isShown} onRequestClose={close}>
        {/* Taps in a modal bubble up to the pressable around it. Without this, any tap would press the coupons tab. */}
        <Pressable accessible={false} tabIndex={-1} onPress={() => undefined} style={styles.window}>
          {!isCrossVisible && (
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={closeLabel}
              onPress={close}
              style={styles.surroundings}
            />
          )}
          <Bubble
            anchor={anchor.place}
            backgroundColor={backgroundColor}
            position={position}
            marginStart={marginStart}
            arrowMargin={onTabs ? 0 : adjustment}
          >
            <Text
              accessibilityLabel={tooltipText}
              style={[textLook, styles.text]}
              testID={TooltipComponentTestID.TooltipText}
            >
              {tooltipText}
              {tooltipUrl && (
                <>
                  <Text
                    onPress={() => openLink(tooltipUrl)}
                    testID={TooltipComponentTestID.ToolTipLinkButton}
                  >
                    <Text style={[textLook, styles.link]} testID="ToolTip:LinkText">
                      {tooltipUrl}
                    </Text>
                  </Text>
                  <Text
                    accessibilityLabel={tooltipText2}
                    style={textLook}
                    testID={TooltipComponentTestID.TooltipText}
                  >
                    {tooltipText2}
                  </Text>
                </>
              )}
            </Text>
            {isCrossVisible && (
              <CloseButton
                accessibilityLabel={closeLabel}
                onPress={close}
                style={styles.cross}
                testID={TooltipComponentTestID.CloseButton}
              />
            )}
          </Bubble>
        </Pressable>
      </ModalWindow>
    </>
  )
}

const styles = StyleSheet.create({
  window: {flex: 1, cursor: 'auto', outlineWidth: 0, outlineStyle: 'solid'},
  surroundings: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0},
  text: {flexShrink: 1},
  link: {textDecorationLine: 'underline'},
  cross: {...reachBeyond(WD(14)), marginLeft: WD(-6)},
})

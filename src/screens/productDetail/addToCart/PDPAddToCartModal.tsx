/*
 * Shows a bottom sheet about an add to the cart. A signed-in shopper sees the product and a button
 * to the cart, while a guest is offered login and sign-up. The sign-in state picks the heading,
 * icon, body and buttons, so these change together. The parent owns the open state, and the
 * buttons that lead to another screen call onClose before they navigate.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Icons} from '@/assets/icons/Icons'
import {CloseButton} from '@/components/buttons/CloseButton'
import KXButton, {type ButtonEmphasis} from '@/components/buttons/KXButton'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {useUserLoginStatus} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {resetCart} from '@/slices/cart'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import type {ProductDetailRecord} from '@/types/product'
import RouteNames from '@/utils/routeNames'
import {pageStyles} from '../pageStyles'
import {PDPLoggedInUserModal, PDPNonLoggedInUserModal} from './modalBodies'

type PDPAddToCartModalProps = {
  isModalOpen: boolean
  onClose: () => void
  /**
   * While this is undefined, a signed-in shopper sees the sheet without its product body. The
   * guest body does not use it.
   */
  data?: ProductDetailRecord
  /**
   * Goes to the signed-in body only. The number on the cart button is the store's cartCount
   * instead.
   */
  totalQuantity: number
}

/** Confirms an add, or asks a guest to sign in first. */
export function PDPAddToCartModal({isModalOpen, onClose, data, totalQuantity}: PDPAddToCartModalProps) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const isSignedIn = useUserLoginStatus()
  const totalItemsQuantity = useAppSelector(state => state.cartReducer.cartCount)
  const heading = getLocalizedString(
    isSignedIn ? 'pdpAddToCartModal.loggedInUserHeading' : 'pdpAddToCartModal.nonLoggedInUserHeading',
  )
  // Only the closing parenthesis is added here, so the localized text has to bring the opening
  // one. A text such as "View Cart (" with a count of 3 becomes "View Cart (3)".
  const viewCartTitle = `${getLocalizedString('pdpAddToCartModal.itemsAdded')}${totalItemsQuantity})`

  // Closing comes first because navigating does not clear the parent's open flag, and the sheet
  // could still be open on return. The reset is dispatched before the navigation, so the store has
  // received it by the time the cart is opened.
  const viewCart = () => {
    onClose()
    dispatch(resetCart())
    navigation.navigate(RouteNames.tabCart, {screen: RouteNames.cart})
  }
  // The route type admits just these two screens, and both get the same params, so a change to the
  // params here affects login and sign-up alike.
  const leaveFor = (route: typeof RouteNames.login | typeof RouteNames.signUp) => {
    onClose()
    navigation.navigate(route, {isComingFromPDP: true, screenCount: 0})
  }

  return (
    <BottomSheet
      visible={isModalOpen}
      onClose={onClose}
      accessibilityLabel={heading}
      header={<Heading text={heading} isDone={isSignedIn} onClose={onClose} />}
      testID="PDPAddToCartModal:TestID"
    >
      {isSignedIn ? (
        data && <PDPLoggedInUserModal data={data} totalQuantity={totalQuantity} />
      ) : (
        <PDPNonLoggedInUserModal />
      )}
      <View style={pageStyles.rule} testID="PDPAddToCartModalDivider:TestID" />
      {isSignedIn ? (
        <View style={styles.buttons}>
          <SheetButton
            title={viewCartTitle}
            onPress={viewCart}
            testID="PDPAddToCartModalAddToCartBtn:TestID"
          />
        </View>
      ) : (
        <View style={styles.buttons}>
          <SheetButton
            title={getLocalizedString('login')}
            onPress={() => leaveFor(RouteNames.login)}
            testID="PDPAddToCartModalLoginBtn:TestID"
          />
          <SheetButton
            type="emphasisSubtle"
            title={getLocalizedString('signUp')}
            onPress={() => leaveFor(RouteNames.signUp)}
            testID="PDPAddToCartModalSignUpBtn:TestID"
          />
        </View>
      )}
    </BottomSheet>
  )
}

/**
 * The tick stands for a finished add, the exclamation mark for a guest who still has to sign in.
 * The text also serves as the sheet's accessibility label, so both are announced alike.
 */
const Heading = ({text, isDone, onClose}: {text: string; isDone: boolean; onClose: () => void}) => (
  <View style={styles.heading} testID="PDPAddToCartModalHeadingContainer:TestID">
    {isDone ? (
      <Icons.PdpTickIcon />
    ) : (
      <Glyphs.ExclamationIcon size={20} color={readColor(Core.Primary.p60)} />
    )}
    <Text
      accessibilityRole="header"
      accessibilityLabel={text}
      style={KXStyle.preset06_bold}
      testID="PDPAddToCartModalHeadingText:TestID"
    >
      {text}
    </Text>
    <CloseButton
      accessibilityLabel="Close"
      accessibilityHint="Close Icon"
      onPress={onClose}
      style={styles.close}
      testID="PDPAddToCartModal:Close"
    />
  </View>
)

type SheetButtonProps = {type?: ButtonEmphasis; title: string; onPress: () => void; testID: string}

/**
 * Here type is taken out only to give it a default: the cart and login buttons leave it out and
 * get emphasisBrand, while sign-up passes the subtle one. The title doubles as the accessibility
 * label.
 */
const SheetButton = ({type = 'emphasisBrand', ...button}: SheetButtonProps) => (
  <View style={pageStyles.fill}>
    <KXButton type={type} size="small" accessibilityLabel={button.title} {...button} />
  </View>
)

/**
 * The close button is positioned absolutely, so it takes no room in the row and the icon and text
 * stay centered across the full width.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: WD(8),
    minHeight: HD(56),
  },
  close: {
    position: 'absolute',
    right: WD(8),
    alignItems: 'center',
    justifyContent: 'center',
    width: WD(44),
    height: HD(44),
  },
  buttons: {flexDirection: 'row', gap: WD(12), paddingVertical: HD(16), paddingHorizontal: WD(20)},
})

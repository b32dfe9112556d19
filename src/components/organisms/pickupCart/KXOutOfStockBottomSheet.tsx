/*
 * Lists cart items that a store can't supply and offers the ways out. The title in `status` is
 * also the key to a table of buttons, and each entry names a callback that is looked up among the
 * component's props when the button is pressed. The sheet doesn't close itself after a press: the
 * parent controls it through `isModalOpen`. Items are drawn in a grid whose cell size is worked
 * out once from the page width.
 */
import {StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, PAGE_WIDTH, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import type {CartItemRecord} from '@/types/cart'
import {decodeHtmlEntities} from '@/utils/formats'
import {ProductImage} from '../productInfo/ProductImage'

/**
 * Also serves as the React key of the first button.
 */
export const button1TestId = 'KXOutOfStockBottomSheet:button1TestId'
export const button2TestId = 'KXOutOfStockBottomSheet:button2TestId'

/**
 * All optional: a button whose callback wasn't passed is still shown, and pressing it does
 * nothing.
 */
type Actions = {
  removeItemFromCart?: () => void
  availableQuantity?: () => void
  returnToPrevStore?: () => void
  updateStoreRemoveItem?: () => void
  onCheckNearByStorePress?: () => void
}

type KXOutOfStockBottomSheetProps = Actions & {
  isModalOpen?: boolean
  /** The title; it also selects the buttons. */
  status?: string
  /**
   * Only a missing description brings up the default text; an empty one is shown as it is.
   */
  description?: string
  data?: CartItemRecord[]
  /** Called by the back button and Escape. Nothing else closes the sheet by itself. */
  onRequestClose?: () => void
}

/**
 * `action` holds a name rather than a function, so the table can be built once at module level,
 * before any props exist.
 */
type SheetButton = {title?: string; action?: keyof Actions; isFilled?: boolean}

/**
 * These texts are read when the module loads, and the map compares whole strings. A caller must
 * therefore pass exactly the localized title; a different wording selects the blank buttons.
 */
const outOfStock = getLocalizedString('bottomSheet.outOfStock')
const removeItem = getLocalizedString('bottomSheet.removeItemBtnTitle')

// biome-ignore format: one line per button
const buttonsByStatus = new Map<string, SheetButton[]>([
  [outOfStock, [
    {title: removeItem,                                                 action: 'removeItemFromCart',      isFilled: true},
  ]],
  [getLocalizedString('bottomSheet.insufficientQty'), [
    {title: getLocalizedString('bottomSheet.continueWithAvailableQty'), action: 'availableQuantity',       isFilled: true},
    {title: removeItem,                                                 action: 'removeItemFromCart'},
  ]],
  [getLocalizedString('bottomSheet.changeStore'), [
    {title: getLocalizedString('bottomSheet.returnToPrevStore'),        action: 'returnToPrevStore'},
    {title: getLocalizedString('bottomSheet.updateStore'),              action: 'updateStoreRemoveItem',   isFilled: true},
  ]],
  [getLocalizedString('bottomSheet.productsNotAvailable'), [
    {title: getLocalizedString('bottomSheet.continueToRemoveItems'),    action: 'removeItemFromCart'},
    {title: getLocalizedString('bottomSheet.checkNearByStores'),        action: 'onCheckNearByStorePress', isFilled: true},
  ]],
])

/**
 * Used for a status that isn't in the table: two buttons without a title or an action.
 */
const blankButtons: SheetButton[] = [{}, {}]
/**
 * With eight items the height is left to the sheet; from nine on, which is three rows of three, it
 * is fixed at 70%.
 */
const SCROLLS_FROM = 9

/** Shows the cart's items that a store cannot supply. */
export function KXOutOfStockBottomSheet({
  isModalOpen = false,
  status = outOfStock,
  description,
  data = [],
  onRequestClose,
  ...actions
}: KXOutOfStockBottomSheetProps) {
  // The remaining props were gathered into `actions`, whose keys are the names used in the table.
  // A new callback needs an entry in `Actions` as well as a button that names it.
  const buttons = buttonsByStatus.get(status) ?? blankButtons
  return (
    <BottomSheet
      visible={isModalOpen}
      onClose={() => onRequestClose?.()}
      closeOnBackdrop={false}
      closeOnSwipe={false}
      showCloseButton={false}
      height={data.length >= SCROLLS_FROM ? '70%' : undefined}
      accessibilityLabel={status}
      testID="KXOutOfStockBottomSheet:Sheet"
      header={
        <View style={styles.header}>
          <Text accessibilityRole="header" style={KXStyle.preset06_bold}>
            {status}
          </Text>
          <Text style={KXStyle.preset08}>
            {description ?? getLocalizedString('bottomSheet.outOfStockDescription')}
          </Text>
        </View>
      }
      footer={
        <View style={styles.buttons}>
          {buttons.map(({title, action, isFilled}, index) => {
            // There are two ids, so a status can have at most two buttons; a third would repeat
            // the second one's key.
            const testID = index === 0 ? button1TestId : button2TestId
            return (
              <KXButton
                key={testID}
                type="emphasisBrand"
                size="small"
                title={title}
                accessibilityLabel={title}
                onPress={() => action && actions[action]?.()}
                style={isFilled ? styles.filled : styles.outlined}
                textStyle={isFilled ? styles.filledTitle : styles.outlinedTitle}
                testID={testID}
              />
            )
          })}
        </View>
      }
    >
      <View style={styles.grid}>
        {data.map(item => (
          <ShortItem key={item.itemId} item={item} />
        ))}
      </View>
    </BottomSheet>
  )
}

/**
 * The name isn't printed but spoken as the picture's label, with entities decoded: 'Mac &amp;
 * Cheese' becomes 'Mac & Cheese'. The comparison `quantity > 0` yields false for zero, which
 * renders nothing, whereas a bare 0 would be a number outside a Text.
 */
function ShortItem({item: {displayName, image, quantity}}: {item: CartItemRecord}) {
  return (
    <View style={styles.cell}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={decodeHtmlEntities(displayName)}
        accessibilityHint={getLocalizedString('searchPlp.product')}
      >
        <ProductImage imageURL={image?.url} resizeMode="cover" styles={styles.picture} />
      </View>
      {quantity > 0 && (
        <View style={styles.badge}>
          <Text maxFontSizeMultiplier={1.1} style={styles.quantity}>
            {quantity}
          </Text>
        </View>
      )}
    </View>
  )
}

/**
 * The 70 is made up of two side paddings of 20 and two gaps of 15. If WD leaves sizes unchanged, a
 * page width of 390 gives 320 / 3, rounded down to 106, and the row takes 3 * 106 + 70 = 388.
 * Rounding up would make it 391 and push the third cell onto the next line.
 */
const cellSide = Math.floor((PAGE_WIDTH - 70) / 3)

/**
 * The picture is 20 smaller than its cell, so a cell of 106 holds a picture of 86 in its centre.
 * The badge has a fixed height but only a minimum width: more digits widen it, and the font
 * multiplier is capped at 1.1 so that enlarged text still fits.
 */
const styles = StyleSheet.create({
  header: {gap: HD(8), paddingTop: HD(24), paddingBottom: HD(16), paddingHorizontal: WD(20)},
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: WD(15),
    paddingBottom: HD(8),
    paddingHorizontal: WD(20),
  },
  cell: {
    width: cellSide,
    height: cellSide,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: WD(8),
    borderColor: readColor(Core.Neutral.n20),
  },
  picture: {width: cellSide - 20, height: cellSide - 20},
  badge: {
    position: 'absolute',
    right: WD(6),
    bottom: HD(6),
    minWidth: WD(15),
    height: HD(15),
    paddingHorizontal: WD(2),
    borderRadius: HD(8),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: readColor(Core.brand),
  },
  quantity: {...KXStyle.preset11_bold, color: readColor(Core.white)},
  buttons: {gap: HD(10)},
  filled: {backgroundColor: readColor(Core.Neutral.n90)},
  outlined: {
    borderWidth: 1,
    borderColor: readColor(Core.Neutral.n90),
    backgroundColor: readColor(Core.Common.transparent),
  },
  filledTitle: {...KXStyle.preset06_bold, color: readColor(Core.white)},
  outlinedTitle: {...KXStyle.preset06_bold, color: readColor(Core.black)},
})

/*
 * Lays out the bar over a product or coupon list and connects its buttons with what they open. The
 * sort button sets local state that shows `SortModal`, and the modal's choice goes to the parent
 * through `onSortingOptionChange`. The filter button dispatches to the store instead, with
 * `ProductFilter` mounted in the same bar. The parent owns the chosen sort, the count and the
 * loading and failure flags; only the modal's visibility and the current layout live here.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {KXLoader} from '@/components/loader/KXLoader'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {fontLimit, HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {StorageKeys, type WrappedValue} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {useAppDispatch} from '@/slices/hooks'
import {showProductFilter} from '@/slices/productFilter'
import {SORT_COUPON_IBOTTA_OPTIONS, SORT_OPTIONS, ZV_SORT_OPTIONS} from '@/utils/sortOptions'
import {SortModal} from '../productSort/SortModal'
import {FailureNotice} from './FailureNotice'
import {ProductFilter} from './ProductFilter'
import type {ListFilter} from './useProductList'

/**
 * `filter` has no effect together with `couponsFlag`: neither the filter button nor
 * `ProductFilter` is rendered then.
 */
type FilterAndSortingProps = {
  /** Undefined until it is known. */
  count?: number
  /** The search term or the category's name, for analytics. */
  keyword?: string | null
  /**
   * Serves as the button's text, as part of its label and as the position that the modal starts
   * with.
   */
  selectedSortValue: string
  onSortingOptionChange: (label: string) => void
  /** Adds the filter button to a product list. */
  filter?: ListFilter
  /** Shows a loader instead of the count while a new sort or filter loads. */
  isChanging?: boolean
  /** The last sort, filter or reload has failed. */
  hasFailed?: boolean
  /** For a coupon list: shows its sort options, and a switch between list and grid. */
  couponsFlag?: boolean
  /** The layout that the switch starts with. */
  isListView?: boolean
  /**
   * Gets the new layout after each press, true for the list and false for the grid.
   */
  onListViewToggleOptionChange?: (isListView: boolean) => void
}

/**
 * Zolvane has a fixed set of options, while Kovex prefers the stored one. The type given to
 * `getItem` proves nothing at runtime, so the value is checked: anything but an array falls back
 * to the default, and so does an empty array, which would leave nothing to choose from.
 */
const readProductSortOptions = () => {
  if (isAppZV()) return ZV_SORT_OPTIONS
  const configured = LocalStorage.getItem<WrappedValue<string[]>>(StorageKeys.SORT_OPTIONS)?.value
  return Array.isArray(configured) && configured.length > 0 ? configured : SORT_OPTIONS
}

/**
 * Only a count of exactly 1 takes the singular, so 0 gets the plural. The bar puts nothing between
 * the number and this word, so any space has to come from the localized text.
 */
const getCountWord = (count: number, isCoupons: boolean) => {
  if (isCoupons) return getLocalizedString(count === 1 ? 'searchPlp.coupon' : 'searchPlp.couponsCount')
  return getLocalizedString(count === 1 ? 'searchPlp.product' : 'searchPlp.products')
}

/**
 * Resolved once when the module loads, and shared by the glyphs of the bar.
 */
const ink = readColor(Core.Neutral.n90)
/**
 * Extends the touch area of the buttons above and below. At a scale of 1, a box of 36 becomes 36 +
 * 4 + 4 = 44 high to the finger without looking any taller.
 */
const reach = {top: 4, bottom: 4}

/** The bar above a list: its count, its sort, and its filter or its layout. */
export function FilterAndSorting({
  count,
  keyword,
  selectedSortValue,
  onSortingOptionChange,
  filter,
  isChanging = false,
  hasFailed = false,
  couponsFlag = false,
  isListView = true,
  onListViewToggleOptionChange,
}: FilterAndSortingProps) {
  const dispatch = useAppDispatch()
  // Read for a coupon list too, although that uses other options, because a hook must not be
  // called conditionally.
  const productSortOptions = useStored(readProductSortOptions)
  const [isSortVisible, setIsSortVisible] = useState(false)
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        {isChanging ? (
          <KXLoader style={styles.loader} />
        ) : (
          <Text testID="FilterAndSorting:ProductCount" numberOfLines={2} style={styles.count}>
            {count === undefined ? '' : `${count}${getCountWord(count, couponsFlag)}`}
          </Text>
        )}
        <Touchable
          testID="FilterAndSorting:SortButton"
          accessibilityLabel={`${getLocalizedString('searchPlp.sortBy')}${selectedSortValue}`}
          hitSlop={reach}
          onPress={() => setIsSortVisible(true)}
          style={[styles.box, styles.sort, couponsFlag && styles.couponSort]}
        >
          <Text
            testID="FilterAndSorting:SelectedSort"
            numberOfLines={1}
            maxFontSizeMultiplier={fontLimit(1)}
            style={styles.label}
          >
            {selectedSortValue}
          </Text>
          <Glyphs.DownCaratIcon size={12} color={ink} />
        </Touchable>
        {couponsFlag && <ViewToggle startsAsList={isListView} onChange={onListViewToggleOptionChange} />}
        {!couponsFlag && filter && (
          <Touchable
            testID="FilterAndSorting:FilterButton"
            accessibilityLabel={getLocalizedString('searchPlp.filter')}
            hitSlop={reach}
            onPress={() => dispatch(showProductFilter(true))}
            style={[styles.box, styles.filter]}
          >
            <Glyphs.FilterIcon size={16} color={ink} />
            <Text
              testID="FilterAndSorting:SelectedFilter"
              numberOfLines={1}
              maxFontSizeMultiplier={fontLimit(1)}
              style={styles.label}
            >
              {getLocalizedString('searchPlp.filter')}
            </Text>
          </Touchable>
        )}
      </View>
      {hasFailed && <FailureNotice />}
      <SortModal
        visible={isSortVisible}
        onClose={() => setIsSortVisible(false)}
        onSort={onSortingOptionChange}
        options={couponsFlag ? SORT_COUPON_IBOTTA_OPTIONS : productSortOptions}
        initialPosition={selectedSortValue}
        searchTerm={keyword}
        couponsFlag={couponsFlag}
      />
      {!couponsFlag && filter && <ProductFilter filter={filter} keyword={keyword} hasFailed={hasFailed} />}
    </View>
  )
}

/**
 * Keeps the layout in its own state, so `startsAsList` counts only on mount and a later change of
 * it by the parent has no effect. Icon and label both show the view that a press leads to, not the
 * current one.
 */
function ViewToggle({
  startsAsList,
  onChange,
}: {
  startsAsList: boolean
  onChange?: (isListView: boolean) => void
}) {
  const [isListView, setIsListView] = useState(startsAsList)
  const flip = () => {
    setIsListView(!isListView)
    // `isListView` still has its value from before the press, since setting the state changes it
    // only for the next render. Starting from true, both calls therefore get false, and the parent
    // and this button agree.
    onChange?.(!isListView)
  }
  return (
    <View style={styles.toggleSection}>
      <Touchable
        testID="FilterAndSorting:ToggleViewButton"
        accessibilityRole="switch"
        accessibilityLabel={isListView ? 'Grid View' : 'List View'}
        // The label names the other view, which isn't on.
        aria-checked={false}
        hitSlop={reach}
        onPress={flip}
        style={[styles.box, styles.toggle]}
      >
        {isListView ? <Glyphs.GridIcon size={22} color={ink} /> : <Glyphs.ListIcon size={20} color={ink} />}
      </Touchable>
    </View>
  )
}

/**
 * Gives the count, the sort and the filter an equal share of the row, from which they shrink to
 * make room for the gaps. The loader has it too, so the buttons stay in place when it replaces the
 * count. Without `as const`, `flexBasis` would be typed as any string and no longer fit the
 * percentage type of a style.
 */
const third = {flexGrow: 1, flexShrink: 1, flexBasis: '33%'} as const

/**
 * The order of the styles matters where they are combined: `couponSort` follows `sort` on the
 * button, so its minimum width of WD(126) replaces WD(102).
 */
const styles = StyleSheet.create({
  bar: {
    borderBottomWidth: 1,
    borderBottomColor: readColor(Core.Neutral.n20),
    backgroundColor: readColor(Core.white),
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    paddingVertical: HD(12),
    paddingHorizontal: WD(20),
  },
  count: {...KXStyle.preset08_bold, ...third},
  loader: {...third, alignItems: 'flex-start'},
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(4),
    height: HD(36),
    borderWidth: 1,
    borderRadius: WD(4),
    borderColor: readColor(Core.Neutral.n50),
  },
  // Wide enough for the default sort on a narrow phone too.
  sort: {...third, justifyContent: 'space-between', minWidth: WD(102), paddingHorizontal: WD(8)},
  couponSort: {minWidth: WD(126)},
  filter: {...third, justifyContent: 'center'},
  label: {...KXStyle.preset08, flexShrink: 1},
  toggleSection: {alignItems: 'flex-end'},
  toggle: {justifyContent: 'center', width: WD(40)},
})

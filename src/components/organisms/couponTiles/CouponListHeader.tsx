/*
 * Draws the bar above a coupon list: the count, an optional sort button and a button that flips
 * between list and grid. The view lives with the caller: a press hands the opposite of `showList`
 * to the callback, and the bar changes only when the new prop comes back. The sort part keeps just
 * the open state of its modal and passes a choice to the Redux store and the caller. The view and
 * list names are shared through fields of `GAManager`, which the context hook sets and the switch
 * event reads, so the screen has to run that hook for the event to name its list.
 */
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {fontLimit, HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {useAppDispatch} from '@/slices/hooks'
import {setSelectedCouponSortValue} from '@/slices/searchPlp'
import {eventName, eventValues} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {SORT_COUPON_IBOTTA_OPTIONS} from '@/utils/sortOptions'
import {SortModal} from '../productSort/SortModal'
import {viewNameOf} from './useCouponListReport'

/**
 * These props go through `CouponListHeader` untouched, as its rest props, to `SortEntry`.
 */
type SortProps = {sortListingData?: string[]; sortSelected?: string; onApplySort?: (label: string) => void}

type CouponListHeaderProps = SortProps & {
  count: number
  isSortHidden?: boolean
  /** True for the list view, false for the grid. */
  showList: boolean
  onListViewToggleOptionChange: (showList: boolean) => void
}

/** Sets the list's name for the clip and sort events. For the screen, because a sticky header mounts more than once. */
export const useCouponListContext = (headerTitle: string | undefined) => {
  // Runs on mount and again when the title changes, and each run puts the view name back to the
  // list view. A missing title is stored as an empty name, or the name of the list before would
  // stay.
  useEffect(() => {
    GAManager.couponView = eventValues.LIST_VIEW
    GAManager.couponType = headerTitle ?? ''
  }, [headerTitle])
}

const ink = readColor(Core.Neutral.n90)

/** The number of coupons, the sort button and the switch between grid and list. The caller keeps the state. */
export function CouponListHeader({
  count,
  isSortHidden,
  showList,
  onListViewToggleOptionChange,
  ...sort
}: CouponListHeaderProps) {
  const plural = `${count}${getLocalizedString('commonCouponTexts.coupons')}`
  // The icon shows the view that a press leads to, not the current one: with `showList` true it is
  // the grid icon.
  const OtherView = showList ? Glyphs.GridIcon : Glyphs.ListIcon

  const switchView = () => {
    // Has to come before the event, which reads the name back from `GAManager`. With `showList`
    // true, the name for `false` is stored and then sent, so the event carries the view switched
    // to.
    GAManager.couponView = viewNameOf(!showList)
    onListViewToggleOptionChange(!showList)
    GAManager.trackEvent(eventName.SWITCH_FILTER, {
      event_parameter8: GAManager.couponView,
      event_parameter6: GAManager.couponType,
    })
  }

  return (
    <View testID="CouponListingHeader:TestID" style={styles.row}>
      <Text testID="countTestID" accessibilityLabel={plural} style={styles.count}>
        {count === 1 ? `1${getLocalizedString('commonCouponTexts.coupon')}` : plural}
      </Text>
      {!isSortHidden && <SortEntry {...sort} />}
      <Touchable
        testID="CouponListingHeader:ToggleViewButton"
        accessibilityRole="switch"
        // The label names the other view, which isn't on.
        aria-checked={false}
        accessibilityLabel={showList ? 'Grid View' : 'List View'}
        hitSlop={4}
        onPress={switchView}
        style={[styles.box, styles.viewSwitch]}
      >
        <OtherView size={20} color={ink} />
      </Touchable>
    </View>
  )
}

function SortEntry({sortListingData = SORT_COUPON_IBOTTA_OPTIONS, sortSelected, onApplySort}: SortProps) {
  const dispatch = useAppDispatch()
  const [isOpen, setIsOpen] = useState(false)
  // Until the caller passes a selection, the first option counts as the selected one, both on the
  // button and as the modal's initial position.
  const label = sortSelected ?? sortListingData[0]

  // The store is updated first, so it already holds the new value when `onApplySort` runs and the
  // caller can read it there.
  const apply = (sortValue: string) => {
    dispatch(setSelectedCouponSortValue({sortValue}))
    setIsOpen(false)
    onApplySort?.(sortValue)
  }

  return (
    <>
      <Touchable
        testID="SortClick"
        accessibilityLabel={`${getLocalizedString('reviewsSearchAndFilter.sortBy')} ${label}`}
        hitSlop={4}
        onPress={() => setIsOpen(true)}
        style={[styles.box, styles.sort]}
      >
        <Text
          testID="selectedSortOption"
          numberOfLines={1}
          maxFontSizeMultiplier={fontLimit(1)}
          style={styles.label}
        >
          {label}
        </Text>
        <Glyphs.DownCaratIcon size={14} color={ink} />
      </Touchable>
      <SortModal
        couponsFlag
        visible={isOpen}
        options={sortListingData}
        initialPosition={label}
        onSort={apply}
        onClose={() => setIsOpen(false)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    paddingVertical: HD(12),
    paddingHorizontal: WD(20),
    backgroundColor: readColor(Core.white),
  },
  count: {...KXStyle.preset08, flexGrow: 1, flexShrink: 0, flexBasis: WD(76)},
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HD(36),
    borderWidth: 1,
    borderRadius: WD(4),
    borderColor: readColor(Core.Neutral.n50),
  },
  label: {...KXStyle.preset07, flexShrink: 1},
  sort: {
    flexShrink: 1,
    justifyContent: 'space-between',
    gap: WD(8),
    minWidth: WD(138),
    paddingHorizontal: WD(10),
  },
  viewSwitch: {justifyContent: 'center', width: WD(40)},
})

/*
 * Shows the sort options in a bottom sheet and hands the chosen label to the caller only when the
 * results button is pressed. Until then a tap changes only local state, which is compared with the
 * caller's props during render to notice a new applied sort or a change of visibility. Applying
 * also sends the analytics events and then closes the sheet.
 */
import {useState} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {SheetHandle} from '@/components/sheet/SheetHeader'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {resetSortHistory} from '@/slices/searchPlp'
import {reportListSort, reportSearchOrCouponSort} from './reportSort'
import {SortModalHeader} from './SortModalHeader'
import {SortOptions} from './SortOptions'

type SortModalProps = {
  visible: boolean
  onClose: () => void
  /**
   * Called only by the results button, and also when the selection equals the applied sort.
   */
  onSort: (label: string) => void
  /** "Reset" selects the first one. */
  options: readonly string[]
  /** The label of the applied sort. */
  initialPosition?: string
  /** Hides "Reset", sends no sort event, and shows the close button on the right. */
  isFavoriteSort?: boolean
  headerLabel?: string
  /**
   * Used here for analytics only, like the coupon flag; neither changes the options.
   */
  searchTerm?: string | null
  couponsFlag?: boolean
}

/**
 * Passed as the sheet's back handler, so that handler neither calls `onClose` nor changes the
 * selection.
 */
const stayOpen = () => undefined

/** The sheet for choosing a sort order. It keeps the current selection; the caller keeps the applied one. */
export function SortModal({
  visible,
  onClose,
  onSort,
  options,
  initialPosition = '',
  isFavoriteSort = false,
  headerLabel,
  searchTerm,
  couponsFlag = false,
}: SortModalProps) {
  const dispatch = useAppDispatch()
  // Reported in place of the search term when that is null or undefined.
  const categoryName = useAppSelector(state => state.categoryReducer.subCategoryData.name)
  const title = headerLabel || getLocalizedString('productSort.headerMiddleTitle')
  const [selected, setSelected] = useState(initialPosition)
  const [hasChosen, setHasChosen] = useState(false)
  // The props of the last render that was taken into account. State initialised from a prop
  // doesn't follow later changes of it, so they are detected by comparison.
  const [given, setGiven] = useState({initialPosition, visible})
  // Setting state during render makes React render again at once, before the children. `setGiven`
  // must run in this branch, or the condition would stay true and the renders would never end.
  if (given.initialPosition !== initialPosition || given.visible !== visible) {
    if (given.initialPosition !== initialPosition) setSelected(initialPosition)
    setHasChosen(false)
    setGiven({initialPosition, visible})
  }
  // Before a tap the applied sort decides, afterwards the selection does. With First and Second,
  // and First applied, tapping Second makes this true and Reset makes it false again.
  const canReset = !isFavoriteSort && (hasChosen ? selected : initialPosition) !== options[0]

  const choose = (label: string) => {
    setSelected(label)
    setHasChosen(true)
  }

  const reset = () => {
    // Takes effect immediately, unlike the selection below, which still has to be applied. Closing
    // the sheet afterwards doesn't bring the sort history back.
    dispatch(resetSortHistory())
    choose(options[0])
  }

  // Unlike this, a swipe keeps the unapplied selection until the sheet opens again.
  const dismiss = () => {
    onClose()
    // Needed because closing leaves `initialPosition` unchanged, so the comparison during render
    // wouldn't restore the selection.
    setSelected(initialPosition)
  }

  const apply = () => {
    // Both reports get the same label that goes to `onSort`, whatever the caller changes in
    // response.
    const sorted = {label: selected, searchTerm, couponsFlag}
    onSort(selected)
    if (!isFavoriteSort) reportListSort(sorted, categoryName)
    reportSearchOrCouponSort(sorted)
    onClose()
  }

  // The grip and the header's close button go through `dismiss`, while the sheet's own `onClose`
  // goes straight to the caller. Labels are both the keys and the identity of the options, so they
  // must be unique; two equal labels would be checked together.
  return (
    <BottomSheet
      testID="SortModal:MainContainer"
      accessibilityLabel={title}
      visible={visible}
      onClose={onClose}
      onBack={stayOpen}
      closeOnBackdrop={false}
      showHandle={false}
      height="90%"
      header={
        <View testID="SortModal:HeaderContainer">
          <Pressable
            testID="SortModal:DraggableIndicator"
            accessible={false}
            tabIndex={-1}
            onPress={dismiss}
            style={styles.grip}
          >
            <SheetHandle />
          </Pressable>
          <SortModalHeader
            middleTitle={title}
            rightTitle={canReset ? getLocalizedString('productSort.headerRightTitle') : ''}
            onLeftTitlePress={dismiss}
            onRightTitlePress={reset}
            isFavoriteSort={isFavoriteSort}
          />
          <View testID="SortModal:Divider" style={styles.divider} />
        </View>
      }
      footer={
        <View testID="SortModal:ButtonContainer">
          <KXButton
            testID="SortModal:ShowResultsButton"
            type="emphasisBrand"
            size="medium"
            title={getLocalizedString('productSort.showResultsButton')}
            accessibilityLabel="Show Results Button"
            onPress={apply}
          />
        </View>
      }
    >
      <View testID="SortModal:ContentContainer" accessibilityRole="radiogroup" style={styles.options}>
        {options.map(label => (
          <SortOptions
            key={label}
            label={label}
            selected={label === selected}
            onPress={() => choose(label)}
          />
        ))}
      </View>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  grip: {alignSelf: 'center', paddingHorizontal: WD(12)},
  divider: {height: 1, backgroundColor: readColor(Core.Neutral.n20)},
  options: {paddingVertical: HD(8)},
})

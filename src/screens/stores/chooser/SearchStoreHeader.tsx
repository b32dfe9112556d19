/*
 * Lets the shopper narrow the store search by text, stock, pickup and distance. The filters belong
 * to the parent, and each control reports just the field it changes. The search text is the
 * exception: it is edited locally and reaches the filters only when it is submitted or cleared, so
 * typing alone starts no search.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Icons} from '@/assets/icons/Icons'
import {Touchable} from '@/components/buttons/Touchable'
import {getFocusRing, noRing} from '@/components/inputs/focusRing'
import {TextInput} from '@/components/text/Text'
import {showApiErrorAlert} from '@/components/toasts/KXErrorView'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, KX, WD} from '@/components/tokens/scaling'
import {isEcommerceEnabled} from '@/config/switches'
import {getLocalizedString} from '@/localization/localization'
import {containsSpecialChar} from '@/utils/validators'
import {DistanceDropDown} from './DistanceDropDown'
import {FilterChip} from './FilterChip'
import type {StoreFilters} from './useStoresToChoose'

type SearchStoreHeaderProps = {
  filters: StoreFilters
  /**
   * Takes only the changed fields, so the receiver has to merge them into the current filters and
   * not replace these.
   */
  onChange: (change: Partial<StoreFilters>) => void
  isCartScreen?: boolean
}

/**
 * The cart has no stock chip but always offers pickup. Outside the cart the stock chip is always
 * there, and pickup appears only when the shop is enabled.
 */
export function SearchStoreHeader({filters, onChange, isCartScreen = false}: SearchStoreHeaderProps) {
  const {filterOnInStock, filterOnStoreBopis, distance} = filters
  return (
    <View style={styles.header} testID="searchContainer:testID">
      <SearchBar setSearchValue={searchText => onChange({searchText})} />
      <View style={styles.filters}>
        {!isCartScreen && (
          <FilterChip
            title={getLocalizedString('chooseStore.inStock')}
            isSelected={filterOnInStock}
            onPress={() => onChange({filterOnInStock: !filterOnInStock})}
            testID="inStock:TestID"
            titleTestID="inStockText:TestID"
          />
        )}
        {(isCartScreen || isEcommerceEnabled()) && (
          <FilterChip
            title={getLocalizedString('chooseStore.inStorePickup')}
            isSelected={filterOnStoreBopis}
            onPress={() => onChange({filterOnStoreBopis: !filterOnStoreBopis})}
            testID="inStoreBtn:testID"
            titleTestID="inStorePickUpText:testID"
          />
        )}
        <DistanceDropDown value={distance} onChange={value => onChange({distance: value})} />
      </View>
    </View>
  )
}

/** An empty text searches for stores near the shopper. */
function SearchBar({setSearchValue}: {setSearchValue: (text: string) => void}) {
  const [text, setText] = useState('')
  // Goes from 'never' to 'here' on the first focus and afterwards switches between 'here' and
  // 'gone'. It doesn't return to 'never', so the location button is gone for good once the field
  // has been used.
  const [keyboard, setKeyboard] = useState<'never' | 'here' | 'gone'>('never')
  const placeholder = getLocalizedString('chooseStore.searchBarPlaceHolder')

  // A special character shows an alert and leaves both the typed text and the last search as they
  // are. Otherwise the ends are trimmed, so ' Norfolk ' searches for 'Norfolk'.
  const submit = () => {
    if (containsSpecialChar(text)) showApiErrorAlert(getLocalizedString('store.specialCharError'))
    else setSearchValue(text.trim())
  }

  // Passes '' directly, because text still holds the old value in this render and calling submit()
  // would search for it again.
  const clear = () => {
    setText('')
    setSearchValue('')
  }

  // Both buttons at the end share clear. For the location button the text is already empty, so the
  // report of '' is itself the request to search nearby, and the parent must act on it even though
  // the value hasn't changed.
  return (
    <View style={[styles.bar, getFocusRing(keyboard === 'here')]} testID="searchBarContainer:testID">
      <Glyphs.MagnifyIcon size={16} color={readColor(Core.Neutral.n90)} />
      <TextInput
        accessibilityLabel={placeholder}
        autoCorrect={false}
        onBlur={() => setKeyboard('gone')}
        onChangeText={setText}
        onFocus={() => setKeyboard('here')}
        onSubmitEditing={submit}
        placeholder={placeholder}
        placeholderTextColor={readColor(Core.Neutral.n70)}
        returnKeyType="search"
        style={[styles.input, noRing]}
        testID="searchStoreInput:testID"
        value={text}
      />
      {keyboard === 'never' ? (
        <Touchable accessibilityLabel="Use my location" onPress={clear} style={styles.end}>
          <Icons.ChooseAStoreLocation />
        </Touchable>
      ) : (
        text !== '' && (
          <Touchable
            accessibilityLabel="Clear Search"
            onPress={clear}
            style={styles.end}
            testID="clearStoreSearch:testID"
          >
            <Glyphs.ClearIcon size={18} color={readColor(Core.Neutral.n70)} />
          </Touchable>
        )
      )}
    </View>
  )
}

/**
 * The bar has padding on the left only, so the button at its end reaches the right edge and, at
 * HD(44), fills the full height. The input's minWidth of 0 lets it shrink beside the icons instead
 * of pushing them out.
 */
const styles = StyleSheet.create({
  header: {
    gap: HD(12),
    paddingVertical: HD(12),
    paddingHorizontal: WD(20),
    borderBottomWidth: 1,
    borderBottomColor: readColor(Core.Neutral.n20),
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(8),
    height: HD(44),
    paddingLeft: WD(16),
    borderWidth: 1,
    borderRadius: HD(22),
    borderColor: readColor(Core.Neutral.n40),
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontSize: KX(14),
    color: readColor(Core.Neutral.n90),
  },
  end: {width: WD(48), height: HD(44), alignItems: 'center', justifyContent: 'center'},
  filters: {flexDirection: 'row', flexWrap: 'wrap', columnGap: WD(6), rowGap: HD(12)},
})

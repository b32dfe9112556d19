/*
 * Renders a row with an optional back button, the framed search field and, during editing, a
 * Cancel button. The text and the active state live in `useSearchField`, which receives the props
 * that the component doesn't name itself. Its handlers are wired to the controls here, while the
 * back and scan buttons only call the parent's callbacks. `isDisable` chooses between a real text
 * input and a pressable that looks like one, and both start with `activate`.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {noRing} from '@/components/inputs/focusRing'
import {Text, TextInput} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {styles} from './KXPlpSearchHeader.styles'
import {type SearchFieldOptions, useSearchField} from './useSearchField'

export type KXPlpSearchHeaderProps = SearchFieldOptions & {
  /**
   * Goes on the outermost view. The inner parts have fixed IDs of their own.
   */
  testID?: string
  /**
   * Only changes the placeholder, and with it the label that is read out while the bar is empty.
   */
  isCouponsSearch?: boolean
  /** True: the bar is a text input. False: it only opens the search, through `onClicked`. */
  isDisable?: boolean
  /**
   * Has no effect if `isDisable` is false, because no text input is rendered then.
   */
  showKeyboardOnInitialLoad?: boolean
  /**
   * Without it the back button isn't rendered, and `onBackPress` is never called.
   */
  showBackIcon?: boolean
  /**
   * The bar doesn't navigate by itself, so the parent has to leave the screen here.
   */
  onBackPress?: () => void
  /** Keeps the scan button while the bar is active. */
  showScanIcon?: boolean
  /**
   * Without it the scan button is still shown, but a press does nothing.
   */
  onScanClick?: () => void
  /**
   * Switches to the brand background, with a white back icon and a white frame border.
   */
  isHomeScreen?: boolean
  /**
   * Applied to the inner row after its own styles, so it can override the height or the padding.
   */
  style?: StyleProp<ViewStyle>
  /**
   * Applied to the outer view, where it can replace the background.
   */
  headerStyle?: StyleProp<ViewStyle>
  couponsTab?: boolean
  occasionLanding?: boolean
}

/**
 * Shared by the text input and the pressable that takes its place, so the field is found under one
 * ID in both modes.
 */
export const searchInputTestId = 'KXPlpSearchHeader:searchInput'

/** The search bar of all screens. */
export function KXPlpSearchHeader({
  testID = '',
  isCouponsSearch = false,
  isDisable: takesText = true,
  showKeyboardOnInitialLoad = false,
  showBackIcon = false,
  onBackPress,
  showScanIcon = false,
  onScanClick,
  isHomeScreen = false,
  style,
  headerStyle,
  couponsTab = false,
  occasionLanding = false,
  ...options
}: KXPlpSearchHeaderProps) {
  // `options` holds just the props of `SearchFieldOptions`, since the others are taken out above.
  // A new display prop must be taken out there too, or it ends up in the hook.
  const {input, text, isActive, type, activate, submit, cancel} = useSearchField(options)
  // A bar that only opens the search also becomes active when it is pressed. `isActive` alone
  // would then show Cancel and hide the scan button, although nothing can be typed.
  const isEditing = isActive && takesText
  const placeholder = getLocalizedString(
    isCouponsSearch ? 'couponSearchHeader.placeholderText' : 'kxPlpSearchHeader.placeholderText',
  )
  // The colour of the icons, apart from the barcode and the back icon on the home screen.
  const ink = readColor(Core.Neutral.n90)

  // In the frame's style array later entries win, so during editing the brand border replaces the
  // white one of the home screen. With "tea" in an active input, the clear button appears and the
  // scan button goes unless `showScanIcon` is set. Clearing runs through `type`, so `onSearch`
  // receives the empty text and the bar stays active, whereas Cancel ends the editing.
  return (
    <View style={[isHomeScreen ? styles.home : styles.bar, headerStyle]} testID={testID}>
      <View style={[styles.row, style]} testID="KXPlpSearchHeader:container">
        {showBackIcon && (
          <View style={styles.backArea} testID="KXPlpSearchHeader:backContainer">
            <Touchable
              accessibilityLabel={getLocalizedString('accessibilityLabel.backButton')}
              onPress={() => onBackPress?.()}
              style={styles.back}
              testID="KXPlpSearchHeader:backIcon"
            >
              <Glyphs.LeftCaratIcon size={14} color={isHomeScreen ? readColor(Core.white) : ink} />
            </Touchable>
          </View>
        )}
        <View
          style={[
            styles.frame,
            isAppZV() && styles.frameZV,
            isHomeScreen && styles.frameHome,
            isEditing && styles.frameActive,
          ]}
          testID="KXPlpSearchHeader:searchBar"
        >
          <View style={styles.magnifier}>
            <Glyphs.MagnifyIcon size={16} color={ink} testID="KXPlpSearchHeader:searchIcon" />
          </View>
          {takesText ? (
            <TextInput
              ref={input}
              accessibilityLabel={text || placeholder}
              accessibilityLiveRegion="polite"
              autoCapitalize="none"
              autoCorrect={false}
              autoFocus={showKeyboardOnInitialLoad}
              onChangeText={type}
              onFocus={activate}
              onSubmitEditing={submit}
              placeholder={placeholder}
              placeholderTextColor={readColor(Core.Neutral.n70)}
              returnKeyType="search"
              style={[styles.field, styles.input, noRing]}
              testID={searchInputTestId}
              value={text}
            />
          ) : (
            // A real input would briefly open the keyboard, and would open the search as soon as it gets the focus.
            <Touchable
              accessibilityLabel={text || placeholder}
              onPress={activate}
              style={[styles.field, isHomeScreen && styles.fieldHome]}
              testID={searchInputTestId}
            >
              <Text numberOfLines={1} style={text ? styles.term : styles.placeholder}>
                {text || placeholder}
              </Text>
            </Touchable>
          )}
          {isActive && text !== '' && (
            <Touchable
              accessibilityLabel={getLocalizedString('searchProduct.clearSearch')}
              onPress={() => type('')}
              style={styles.button}
              testID="KXPlpSearchHeader:clearSearch"
            >
              <Glyphs.ClearIcon size={16} color={ink} />
            </Touchable>
          )}
          {(!isEditing || showScanIcon) && (
            <Touchable
              accessibilityLabel={getLocalizedString('searchCoupons.scan')}
              onPress={() => onScanClick?.()}
              style={styles.button}
              testID="KXPlpSearchHeader:scan"
            >
              <Glyphs.BarcodeIcon size={20} color={readColor(Core.brand)} />
            </Touchable>
          )}
        </View>
        {isEditing && (
          <Touchable
            accessibilityLabel={getLocalizedString('searchCoupons.cancel')}
            onPress={cancel}
            style={styles.cancel}
            testID="KXPlpSearchHeader:cancel"
          >
            <Text style={styles.cancelText}>{getLocalizedString('phoneNumberEdit.cancel')}</Text>
          </Touchable>
        )}
      </View>
      {!couponsTab && !occasionLanding && <View testID="KXPlpSearchHeader:divider" />}
    </View>
  )
}

/*
 * Watches the store for a failed favourite and shows a banner that closes after a set time or on a
 * press. The failure goes from the selector into a comparison with the last one seen, and a change
 * sets `showing`, which both opens the banner and starts its timer. `KXErrorDropdown` only draws
 * and reports the press.
 */
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {useAppSelector} from '@/slices/hooks'
import {favoriteProductSelector} from '@/slices/selectors'
import {toastMessageDurationMs} from '@/utils/constants/display'
import {pageStyles} from '../pageStyles'

/** Shows for a few seconds that a favourite wasn't saved. Ignores failures from before the page opened. */
export function KXSaveFavoriteError() {
  // Returns a string, which compares by value. A new object would count as a change after every
  // store update and render again each time. The product's ID is part of it, so the same error for
  // another product is a new failure: "KX1: failed" differs from "KX2: failed".
  const failure = useAppSelector(state => {
    const {favoriteProductError, favoriteProductId} = favoriteProductSelector(state)
    return favoriteProductError ? `${favoriteProductId}: ${favoriteProductError}` : undefined
  })
  // Starts with the failure already in the store, so the first render finds no difference and
  // shows nothing.
  const [lastFailure, setLastFailure] = useState(failure)
  // A new object for each failure, so that the timer restarts.
  const [showing, setShowing] = useState<object>()
  // Sets state during the render, which React allows only behind a condition that then turns
  // false. Without the next line it would render forever.
  if (failure !== lastFailure) {
    // A cleared error is recorded too, so the same failure counts as new if it comes back after a
    // render without it.
    setLastFailure(failure)
    if (failure) setShowing({})
  }
  // A failure while the banner is open replaces `showing`, so the cleanup stops the old timer and
  // the new banner gets its full time.
  useEffect(() => {
    if (!showing) return
    const timer = setTimeout(() => setShowing(undefined), toastMessageDurationMs)
    // Also runs when the banner is closed by hand or the page goes away.
    return () => clearTimeout(timer)
  }, [showing])

  return (
    <KXErrorDropdown
      visible={showing !== undefined}
      onClose={() => setShowing(undefined)}
      title={getLocalizedString('shoppingList.saveErrorTitle')}
      subtitle={getLocalizedString('shoppingList.saveErrorSubtitle')}
    />
  )
}

type KXErrorDropdownProps = {visible: boolean; onClose: () => void; title: string; subtitle: string}

/** Covers the content below it without moving it. */
function KXErrorDropdown({visible, onClose, title, subtitle}: KXErrorDropdownProps) {
  if (!visible) return null
  return (
    <View style={styles.anchor}>
      <View accessibilityRole="alert" style={styles.banner}>
        <Touchable accessibilityLabel="Close" hitSlop={32} onPress={onClose} style={styles.close}>
          <View style={styles.disc}>
            <Glyphs.ClearIcon size={16} color={readColor(Core.white)} />
          </View>
        </Touchable>
        <View style={pageStyles.fill}>
          <Text style={KXStyle.preset08_bold}>{title}</Text>
          <Text style={KXStyle.preset08}>{subtitle}</Text>
        </View>
        <Glyphs.CloseIcon size={16} color={readColor(Core.Neutral.n90)} />
      </View>
    </View>
  )
}

/**
 * `anchor` has no height, because its only child is positioned absolutely, so the content below
 * keeps its place. `zIndex` lifts the banner above the siblings drawn after it.
 */
const styles = StyleSheet.create({
  anchor: {zIndex: 1},
  banner: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: WD(12),
    maxHeight: HD(200),
    padding: WD(16),
    borderLeftWidth: WD(4),
    borderLeftColor: readColor(Core.Support.error),
    backgroundColor: readColor(Core.Common.toastError),
  },
  close: reachBeyond(13),
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: WD(18),
    height: HD(18),
    borderRadius: WD(9),
    backgroundColor: readColor(Core.Support.error),
  },
})

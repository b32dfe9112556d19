/*
 * Stacks the scanner's layers: the camera fills the screen, the sheet lies over it, and the back
 * button and the favorite overlays come last and so on top. The torch state lives here because the
 * camera reads it and the sheet changes it. Scanned codes don't pass through this component; the
 * camera sends them to the store.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {FavoriteOverlays} from '@/components/organisms/saveFavorite/FavoriteOverlays'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {isAndroid} from '@/config/device'
import {getLocalizedString} from '@/localization/localization'
import {useAppDispatch} from '@/slices/hooks'
import {scanProductUsingBarcode} from '@/slices/scanProduct'
import type {ScreenProps} from '@/types/routes'
import {BarcodeScanner} from './BarcodeScanner'
import {ScanOptionComponent} from './ScanOptionComponent'
import {BottomSheetComponent} from './sheet/BottomSheetComponent'

/** The camera view, and above it the sheet with everything else. */
export function ScanUIComponent({navigation, route}: ScreenProps<'ScanProductScreen'>) {
  // Without params there is no back button and no coupon check. The mode is kept only in the
  // route, so `setParams` below is enough to leave it on the next render.
  const {showBack = false, couponId, checkIfProductQualify = false} = route.params ?? {}
  const dispatch = useAppDispatch()
  const [isTorchOn, setIsTorchOn] = useState(false)
  const back = getLocalizedString('searchFilterAccessibility.backHint')

  const goBack = () => {
    // The store outlives this screen, so the last code is replaced with an empty record before
    // leaving.
    dispatch(scanProductUsingBarcode({data: {}, barcodeScanned: false}))
    setIsTorchOn(false)
    navigation.goBack()
  }

  return (
    <View style={styles.screen} testID="ScanOption:Container">
      <BarcodeScanner dataCaptureStyle={styles.camera} isTorchOn={isTorchOn} />
      <View style={styles.sheetLayer} testID="ScanOption:Component">
        <BottomSheetComponent defaultScreenHeightPortion={2.2}>
          <ScanOptionComponent
            checkIfProductQualify={checkIfProductQualify}
            couponId={couponId}
            isTorchOn={isTorchOn}
            setIsTorchOn={setIsTorchOn}
            onLeaveQualifyMode={() => navigation.setParams({checkIfProductQualify: false})}
          />
        </BottomSheetComponent>
      </View>
      {showBack && (
        <Touchable
          accessibilityHint={back}
          accessibilityLabel={back}
          onPress={goBack}
          style={[styles.back, {top: HD(isAndroid() ? 15 : 36) - reach}]}
          testID="KXScanUI:backPress"
        >
          <View style={styles.backDisc}>
            <Glyphs.LeftCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
          </View>
        </Touchable>
      )}
      <FavoriteOverlays />
    </View>
  )
}

/**
 * Enlarges the touch area by 10 on each side. The position subtracts it and the size adds it
 * twice, so the center stays put: at a scale of 1, 10 + 44 / 2 = 32, the same as 20 + 24 / 2.
 */
const reach = 10

const styles = StyleSheet.create({
  screen: {flex: 1},
  camera: {flex: 1, backgroundColor: readColor(Core.Neutral.n90)},
  sheetLayer: {position: 'absolute', top: HD(24), right: 0, bottom: 0, left: 0},
  back: {
    position: 'absolute',
    left: WD(20) - reach,
    width: WD(24) + 2 * reach,
    height: HD(24) + 2 * reach,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Keeps the dark arrow visible over any camera image.
  backDisc: {
    width: WD(32),
    height: WD(32),
    borderRadius: WD(16),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: readColor(Core.white),
  },
})

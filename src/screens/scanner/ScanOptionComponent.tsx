/*
 * Chooses what the sheet shows from the state in `useScanOptionComponent`. Loading comes before a
 * result, and a result before the prompt, which has either the code entry or the two buttons below
 * it and then the history. A result and the prompt also tell the scroll view how much of their
 * content must be in sight.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {KXLoader} from '@/components/loader/KXLoader'
import {Text} from '@/components/text/Text'
import {useTextGrowth} from '@/components/text/textGrowth'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {CrossComponent} from './CrossComponent'
import {EnterCodeComponent} from './EnterCodeComponent'
import {OptionComponent} from './OptionComponent'
import {ScanCouponResult} from './results/ScanCouponResult'
import {ScanHistory} from './results/ScanHistory'
import {ScannedProduct} from './results/ScannedProduct'
import {SheetScrollView} from './sheet/BottomSheetComponent'
import {type ScanOptions, useScanOptionComponent} from './useScanOptionComponent'

/**
 * Title and subtitle keys for each value of `flow.prompt`. `as const` keeps them as pairs of
 * literal keys, so taking a pair apart gives two known keys and not just strings.
 */
const prompts = {
  notFound: ['scanProduct.productNotFoundText', 'scanProduct.productNotFoundInstructionText'],
  invalidCode: ['scanProduct.invalidCodetext', 'scanProduct.invalidCodeInstructionText'],
  enterCode: ['scanProduct.enterBarCode', 'scanProduct.barcodeInstructiontext'],
  scan: ['scanProduct.title', 'scanProduct.subTitle'],
} as const

/** The height from the title to the submit button, with an error message between them. */
const entryHeight = HD(266)
/** The height that must be visible below the prompt, however high large text makes it. */
const belowPrompt = {entry: HD(192), options: HD(72)}
/** The height of a scanned product down to its price, at the normal text size. */
const resultHeight = HD(160)

/** The content of the scanner's sheet: a loader, a result, or the ways to enter a code and the last scans. */
export function ScanOptionComponent({
  onLeaveQualifyMode,
  ...options
}: ScanOptions & {onLeaveQualifyMode: () => void}) {
  const flow = useScanOptionComponent(options)
  const {productData, scannedCouponData, closeResult} = flow
  // 0 until the prompt's first layout. It is measured, because the height depends on the text, its
  // size and how it wraps.
  const [promptHeight, setPromptHeight] = useState(0)
  const growth = useTextGrowth()

  // The hooks must stay above this return, since React needs the same hooks in the same order on
  // every render.
  if (flow.isLoading) return <KXLoader style={styles.loader} />

  // Also the `key` of the result's view. A result with another id mounts afresh, so no component
  // state of the last product shows under the next.
  const resultId = productData?.upc ?? scannedCouponData?.id
  if (resultId) {
    // The cross leaves the qualify mode as well. `onScanAgain` gets the bare `closeResult`, so the
    // next product is still checked.
    const close = () => {
      onLeaveQualifyMode()
      closeResult()
    }
    return (
      <View key={resultId} style={styles.fill}>
        <CrossComponent onPress={close} />
        <SheetScrollView style={styles.result} heightInSight={resultHeight * growth}>
          {productData && (
            <ScannedProduct productData={productData} verdict={flow.verdict} onScanAgain={closeResult} />
          )}
          {scannedCouponData && <ScanCouponResult couponDetail={scannedCouponData} />}
        </SheetScrollView>
      </View>
    )
  }

  const [title, subtitle] = prompts[flow.prompt]
  // At a scale of 1, a prompt 60 high needs 60 + 192 = 252, so the entry keeps its minimum of 266.
  // A prompt 100 high raises it to 292.
  const heightInSight = flow.showEnterCodeModal
    ? Math.max(entryHeight, promptHeight + belowPrompt.entry)
    : promptHeight + belowPrompt.options
  // The live region lets Android's screen reader announce a changed prompt, such as a code that
  // wasn't found, without moving the focus.
  return (
    <SheetScrollView style={styles.idle} heightInSight={heightInSight}>
      <View
        accessibilityLiveRegion="polite"
        onLayout={({nativeEvent}) => setPromptHeight(nativeEvent.layout.height)}
        style={styles.prompt}
      >
        <Text accessibilityRole="header" style={KXStyle.preset06_bold}>
          {getLocalizedString(title)}
        </Text>
        <Text style={[KXStyle.preset08, {color: readColor(isAppZV() ? Core.Neutral.n80 : Core.black)}]}>
          {getLocalizedString(subtitle)}
        </Text>
      </View>
      {flow.showEnterCodeModal ? (
        <EnterCodeComponent {...flow.entry} />
      ) : (
        <OptionComponent
          isTorchOn={options.isTorchOn}
          onTorchPress={flow.onTorchPress}
          onEnterCodePress={flow.onEnterCodePress}
        />
      )}
      <ScanHistory />
    </SheetScrollView>
  )
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  loader: {height: HD(50), marginVertical: 5, alignItems: 'center', justifyContent: 'center'},
  result: {marginTop: HD(24)},
  idle: {marginTop: HD(16)},
  prompt: {gap: HD(10), marginHorizontal: WD(20)},
})

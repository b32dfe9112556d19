/*
 * Shows the tooltip in three forms: with a cross, as plain information below its anchor, and with
 * a link inside the text. Opener supplies a close function, which each tooltip gets as
 * handleToolTip. As showTooltip is constantly true, the tooltip can't hide through that prop and
 * depends on close being called.
 */
import {StyleSheet, View} from 'react-native'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {KXStyle} from '@/components/tokens/textPresets'
import {TooltipComponent} from '@/components/tooltip/TooltipComponent'
import {getLocalizedString} from '@/localization/localization'
import {Opener, Section} from '../Section'

/**
 * The child of each tooltip is the text that it points to. In the form with a link, the sentence
 * is split around the address, so the first part ends in a space and the second begins with one.
 */
export const Tooltips = () => (
  <Section title="TooltipComponent">
    <Opener name="hint with a cross">
      {close => (
        <View style={styles.end}>
          <TooltipComponent
            tooltipText={getLocalizedString('tooltip.couponsTab')}
            showTooltip
            handleToolTip={close}
          >
            <Text style={KXStyle.preset08}>Coupons</Text>
          </TooltipComponent>
        </View>
      )}
    </Opener>
    <Opener name="information below">
      {close => (
        <View style={styles.start}>
          <TooltipComponent
            tooltipText={getLocalizedString('wallet.toolTipContent')}
            backgroundColor={readColor(Core.Common.backdropColor)}
            isCrossVisible={false}
            onTabs={false}
            adjustment={0}
            position="bottom"
            showTooltip
            handleToolTip={close}
          >
            <Text style={KXStyle.preset08}>Savings</Text>
          </TooltipComponent>
        </View>
      )}
    </Opener>
    <Opener name="hint with a link">
      {close => (
        <View style={styles.start}>
          <TooltipComponent
            tooltipText="You find your number at "
            tooltipUrl="https://kovex.example/associate-id"
            tooltipText2=" and on your badge."
            showTooltip
            handleToolTip={close}
          >
            <Text style={KXStyle.preset08}>Associate ID</Text>
          </TooltipComponent>
        </View>
      )}
    </Opener>
  </Section>
)

/**
 * Without these, a View would stretch its child over the whole width. Aligned to one side, the
 * anchor is only as wide as its text, at the left or the right edge in a left-to-right layout.
 */
const styles = StyleSheet.create({
  start: {alignItems: 'flex-start'},
  end: {alignItems: 'flex-end'},
})

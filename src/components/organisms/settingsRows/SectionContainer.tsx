/*
 * Lays out a title with optional controls beside it and an optional description below. The switch,
 * the e-mail link and the chevron depend on separate props, so they can be combined. The row keeps
 * no state: `value` and `onValueChange` go straight to the switch, and the parent holds the
 * setting.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Icons} from '@/assets/icons/Icons'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'
import {SectionDescription} from './SectionDescription'
import {SectionTitle} from './SectionTitle'
import {SwitchToggle} from './SwitchToggle'

/**
 * These names are appended to the row's `testID` to form the IDs of its parts.
 */
export const toggleTestId = 'toggle'
export const sectionTitleId = 'title'
export const sectionDescriptionId = 'description'
/**
 * Shared by the e-mail link and the chevron.
 */
export const appPermissionAppSettingTestId = 'viewAppPermissionsAppSetting'

type SectionContainerProps = {
  title?: string
  description?: string
  value?: boolean
  /** Without it the row has no switch. */
  onValueChange?: (isOn: boolean) => void
  /**
   * Only matters together with `onValueChange`.
   */
  isSwitchDisabled?: boolean
  isEmailLink?: boolean
  /** Called by the e-mail link. The row itself isn't pressable. */
  onPress?: () => void
  /**
   * Shows a chevron, which is a plain view and doesn't react to presses.
   */
  rightIcon?: boolean
  testID?: string
}

/** One row of a settings page. */
export function SectionContainer({
  title,
  description,
  value,
  onValueChange,
  isSwitchDisabled = false,
  isEmailLink = false,
  onPress,
  rightIcon = false,
  testID,
}: SectionContainerProps) {
  // With "push" as the `testID`, the title gets "push:title". Without a `testID` the parts get
  // none either, instead of one that starts with "undefined".
  const idOf = (part: string) => testID && `${testID}:${part}`
  // The description is chosen with a ternary because `&&` would pass an empty string on as a child
  // of the view, and React Native only allows strings inside a text component.
  return (
    <View style={styles.row} testID={testID}>
      <View style={styles.header}>
        <SectionTitle title={title} styles={{title: styles.title}} testID={idOf(sectionTitleId)} />
        {onValueChange && (
          <SwitchToggle
            value={value}
            onValueChange={onValueChange}
            disabled={isSwitchDisabled}
            accessibilityHint={title}
            style={styles.toggle}
            testID={idOf(toggleTestId)}
          />
        )}
        {isEmailLink && (
          <Touchable
            accessibilityLabel={getLocalizedString('accessibilityLabel.emailUpdates')}
            onPress={() => onPress?.()}
            style={reachBeyond(WD(14))}
            testID={idOf(appPermissionAppSettingTestId)}
          >
            <Icons.EmailLinkIcon />
          </Touchable>
        )}
        {rightIcon && (
          <View style={styles.chevron} testID={idOf(appPermissionAppSettingTestId)}>
            <Glyphs.RightCaratIcon size={14} color={readColor(Core.Neutral.n90)} />
          </View>
        )}
      </View>
      {description ? (
        <SectionDescription description={description} testID={idOf(sectionDescriptionId)} />
      ) : null}
    </View>
  )
}

/**
 * `title` takes the free width and so pushes the controls to the right edge. A transform doesn't
 * change the space that an element occupies in the layout, so the negative margins of `toggle`
 * make up for the gap around the scaled-down switch.
 */
const styles = StyleSheet.create({
  row: {padding: WD(20)},
  header: {flexDirection: 'row', alignItems: 'flex-start', gap: WD(12)},
  title: {flex: 1},
  toggle: {marginTop: HD(-5), marginRight: WD(-5), transform: [{scale: 0.8}]},
  chevron: {marginTop: HD(3)},
})

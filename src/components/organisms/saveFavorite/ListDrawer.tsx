/*
 * Draws the drawer in which a list is created, renamed or deleted. `useListManipulation` holds the
 * name, the error and the current step, and this component chooses between the menu and the name
 * form accordingly. The content is measured first, and that height is the target of the glide that
 * opens the drawer. Closing glides back to 0, and only then is the drawer unmounted.
 */
import {useState} from 'react'
import {Animated, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {CloseButton} from '@/components/buttons/CloseButton'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useHardwareBack} from '@/hooks/useHardwareBack'
import {getLocalizedString} from '@/localization/localization'
import {inertWhen} from '@/platform/inert'
import {ListNameForm} from './ListNameForm'
import {floatingPanel} from './panelStyles'
import {useGlide} from './useGlide'
import {useKeyboardLift} from './useKeyboardLift'
import {type ListManipulationOptions, useListManipulation} from './useListManipulation'

export type ListDrawerProps = ListManipulationOptions & {
  /** Shows rename and delete instead of the form for a new list. */
  isManageList?: boolean
  /** The space between the drawer and the bottom edge of its parent. */
  BOTTOM_MARGIN?: number
  /**
   * On unless set to false, which stops the drawer from following the keyboard.
   */
  handleKeyBoardHeight?: boolean
}

/** A panel that slides up from the bottom edge of its parent. The page behind it stays usable. */
export function ListDrawer(props: ListDrawerProps) {
  const {isOpen, isManageList = false, BOTTOM_MARGIN = 0, handleKeyBoardHeight = true} = props
  // Gets all the props, since they include the options of the hook.
  const drawer = useListManipulation(props)
  // The lift is asked for only while the drawer is open, so a closed one doesn't react to a
  // keyboard opened elsewhere on the page.
  const {bottom, isCompact} = useKeyboardLift(isOpen && handleKeyBoardHeight, BOTTOM_MARGIN)
  // Stays 0 until the first layout. The content is positioned absolutely, so it has its natural
  // height even while the panel around it is still 0 high. Without that, the panel would have
  // nothing to grow to.
  const [contentHeight, setContentHeight] = useState(0)
  const insets = useSafeAreaInsets()
  // Stays 0 until the panel has been laid out, and until then no maximum height applies.
  const [bottomEdge, setBottomEdge] = useState(0)
  // The target follows the content: when the menu gives way to the form, or an error line appears,
  // the new measurement makes the panel glide to its new height.
  const {value: height, isResting} = useGlide(isOpen ? contentHeight : 0)
  // The back button does the same as the cross, but only while the drawer is open.
  useHardwareBack(drawer.resetAllStateofDrawer, isOpen)
  // Must come after all the hooks, which have to run at every render. Checking `isOpen` alone
  // would cut off the closing glide. Checking `isResting` alone could remove an open drawer before
  // its content is measured.
  if (!isOpen && isResting) return null

  // Used until the shopper chooses rename, which has a title of its own.
  const modeTitle = isManageList ? 'listmanipulation.manageList' : 'listmanipulation.createNewList'
  return (
    <Animated.View
      aria-hidden={!isOpen}
      {...inertWhen(!isOpen)}
      onLayout={({nativeEvent: {layout}}) => {
        // The distance from the parent's top to the drawer's bottom edge. A drawer at y 500 that
        // is 300 high gives 800, and with a top inset of 47 it may grow to 753.
        const edge = layout.y + layout.height
        // Rounding moves it by less than a point, which must not start another layout.
        if (Math.abs(edge - bottomEdge) >= 1) setBottomEdge(edge)
      }}
      // On a small phone the keyboard leaves less room than the drawer wants: its header stays in sight.
      style={[floatingPanel, {height, bottom, maxHeight: bottomEdge ? bottomEdge - insets.top : undefined}]}
      testID="ListManipulationOverlay:animated-bottom-modal"
    >
      <View
        onLayout={({nativeEvent}) => setContentHeight(nativeEvent.layout.height)}
        style={styles.content}
        testID="ListManipulationOverlay:content-container"
      >
        <View style={styles.header} testID="ListManipulationOverlay:header-container">
          <Text
            accessibilityRole="header"
            style={KXStyle.preset06_bold}
            testID="ListManipulationOverlay:header-text"
          >
            {getLocalizedString(drawer.isRenaming ? 'listmanipulation.renameList' : modeTitle)}
          </Text>
          <CloseButton
            accessibilityLabel={getLocalizedString('accessibilityLabel.crossIcon')}
            onPress={drawer.resetAllStateofDrawer}
            style={styles.close}
            testID="ListManipulationOverlay:close-button"
          />
        </View>
        <View style={styles.rule} testID="ListManipulationOverlay:divider" />
        {isManageList && !drawer.isRenaming ? (
          <View style={[styles.menu, drawer.isDeleting && styles.busy]}>
            <Touchable
              disabled={drawer.isDeleting}
              onPress={drawer.renamePressed}
              style={styles.row}
              testID="ListManipulationOverlay:rename-list"
            >
              <Text style={styles.link}>{getLocalizedString('listmanipulation.renameList')}</Text>
            </Touchable>
            <View style={styles.rule} />
            <Touchable
              disabled={drawer.isDeleting}
              onPress={drawer.onDeleteListPress}
              style={styles.row}
              testID="ListManipulationOverlay:delete-list"
            >
              <Text style={styles.link}>{getLocalizedString('listmanipulation.deleteList')}</Text>
            </Touchable>
          </View>
        ) : (
          <ListNameForm
            name={drawer.name}
            error={drawer.error}
            canApply={drawer.canApply}
            isCompact={isCompact}
            onChangeName={drawer.onChangeName}
            onApply={drawer.isRenaming ? drawer.onRenameListPressed : drawer.onCreateListPress}
          />
        )}
      </View>
    </Animated.View>
  )
}

/**
 * `content` has no bottom edge set, because that would tie its height to the panel and spoil the
 * measurement.
 */
const styles = StyleSheet.create({
  content: {position: 'absolute', top: 0, right: 0, left: 0},
  header: {height: HD(56), alignItems: 'center', justifyContent: 'center'},
  close: {position: 'absolute', top: HD(6), right: WD(6), padding: WD(14)},
  rule: {height: 1, backgroundColor: readColor(Core.Neutral.n20)},
  menu: {paddingBottom: HD(30)},
  busy: {opacity: 0.5},
  row: {height: HD(60), alignItems: 'center', justifyContent: 'center'},
  link: {...KXStyle.preset07_bold, textDecorationLine: 'underline'},
})

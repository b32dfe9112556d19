/*
 * Lists the shopper's profile in sections of pressable rows, with a link for adding an associate
 * id and, for one brand, a sign-out button. The rows are worked out on each render from the stored
 * profile and the setting that allows e-mail edits, so a saved change appears once `useProfile`
 * delivers it. The component changes nothing itself: presses go out through the three callbacks,
 * and the parent opens the editors and signs out.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {reachBeyond, Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getIsAssociateIDenabled, getIsEmailEditEnabledValue} from '@/config/configuration'
import {useProfile, useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {SignOutButton} from '../SignOutButton'
import {getProfileSections, type ProfileRow} from './profileSections'

type ProfileProps = {
  /**
   * Receives the row's `fieldTitle`, not the `category` that the row displays.
   */
  onEdit: (fieldTitle: string) => void
  onAddAssociateId: () => void
  onSignOut: () => void
}

export function Profile({onEdit, onAddAssociateId, onSignOut}: ProfileProps) {
  const profile = useProfile()
  const sections = getProfileSections(profile, useStored(getIsEmailEditEnabledValue))
  // Where this is true, sections get headings and the sign-out button is left out. The associate
  // link needs a profile without an associate id, and here also `getIsAssociateIDenabled()`; for
  // the other brand `||` stops before that setting is asked. A missing profile counts as one
  // without an id.
  const isZV = isAppZV()
  return (
    <>
      <View style={styles.sections} testID="ProfileView :SectionList">
        {sections.map(({title, data}) => (
          <View key={title}>
            {isZV && <ProfileSectionHeader title={title} />}
            {data.map(row => (
              <ProfileSection key={row.fieldTitle} {...row} onPress={() => onEdit(row.fieldTitle)} />
            ))}
          </View>
        ))}
      </View>
      {!profile?.associate && (!isZV || getIsAssociateIDenabled()) && (
        <AddAssociateId onPress={onAddAssociateId} />
      )}
      {!isZV && (
        <SignOutButton onPress={onSignOut} style={styles.signOut} testID="ProfileView:SignOutButtonTestId" />
      )}
    </>
  )
}

const ProfileSectionHeader = ({title}: {title: string}) => (
  <Text accessibilityRole="header" style={styles.heading} testID={`ProfileView:RenderSectionHeader ${title}`}>
    {title}
  </Text>
)

/**
 * A locked row still shows its value, but it can't be pressed and loses both the arrow and the
 * hint about updating. Rows that don't set `isLocked` can be edited.
 */
function ProfileSection({category, value, isLocked = false, onPress}: ProfileRow & {onPress: () => void}) {
  // The displayed category is part of the test id, as in "ProfileView:RenderItemMainViewZIP Code".
  // Changing that text therefore breaks the tests that find rows by it.
  const testID = `ProfileView:RenderItemMainView${category}`
  return (
    <Touchable
      accessibilityLabel={`${category} ${value}`}
      accessibilityHint={isLocked ? undefined : getLocalizedString('accessibilityHint.updateProfile')}
      disabled={isLocked}
      onPress={onPress}
      style={styles.row}
      testID={testID}
    >
      <Text style={styles.category} testID={category}>
        {category}
      </Text>
      <View style={styles.valueLine} testID={`${testID}Value`}>
        <Text style={styles.value} testID={value}>
          {value}
        </Text>
        {!isLocked && <Glyphs.RightCaratIcon size={14} color={readColor(Core.Neutral.n90)} />}
      </View>
    </Touchable>
  )
}

/**
 * Goes away once the profile has an associate id, which is then listed as a row.
 */
function AddAssociateId({onPress}: {onPress: () => void}) {
  return (
    <View style={styles.associate}>
      <Text style={KXStyle.preset07} testID="ProfileView :BodyText">
        {getLocalizedString('profile.body')}
      </Text>
      <Touchable
        accessibilityLabel={getLocalizedString('accessibilityLabel.associateIdProfileScreen')}
        accessibilityHint={getLocalizedString('accessibilityHint.associateIdProfileScreen')}
        onPress={onPress}
        style={reachBeyond(0, HD(12))}
        testID="ProfileView:AddAssociateIDButton"
      >
        <Text style={styles.link} testID="ProfileView :ButtonText">
          {getLocalizedString('profile.buttonTitle')}
        </Text>
      </Touchable>
    </View>
  )
}

/**
 * Read once when the module loads, so the headings and the categories share one fixed colour.
 */
const black = readColor(Core.black)

const styles = StyleSheet.create({
  sections: {paddingHorizontal: WD(20)},
  heading: {...KXStyle.preset06_bold, marginTop: HD(22), color: black},
  row: {
    gap: HD(6),
    paddingVertical: HD(14),
    borderBottomWidth: 1,
    borderBottomColor: readColor(Core.Neutral.n20),
  },
  category: {...KXStyle.preset07_bold, color: black},
  valueLine: {flexDirection: 'row', alignItems: 'center', gap: WD(16), minHeight: HD(18)},
  // In a browser, a long address wraps only with a minimum width.
  value: {...KXStyle.preset07, flex: 1, minWidth: 0, lineHeight: HD(18)},
  associate: {
    alignItems: 'flex-start',
    gap: HD(4),
    paddingHorizontal: WD(20),
    paddingTop: HD(20),
    paddingBottom: HD(12),
  },
  link: {
    ...KXStyle.preset07_bold,
    color: readColor(Core.Support.informationLink),
    textDecorationLine: 'underline',
  },
  signOut: {marginVertical: HD(32), marginHorizontal: WD(16)},
})

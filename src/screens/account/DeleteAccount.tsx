/*
 * Lays out the page that asks whether the account should really be deleted. It keeps no state and
 * deletes nothing itself: the back arrow, the main button and the second button each call one of
 * the three callbacks, and the parent decides what follows. Texts and some styles depend on the
 * brand.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import KXButton from '@/components/buttons/KXButton'
import KXCategoryHeader from '@/components/headers/KXCategoryHeader'
import {MainButton} from '@/components/organisms/form/MainButton'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {headerTitle} from './pageStyles'

type DeleteAccountProps = {onBack: () => void; onDelete: () => void; onKeep: () => void}

export function DeleteAccount({onBack, onDelete, onKeep}: DeleteAccountProps) {
  // Where this is true, the gap under the title is 20 instead of 10, the first description is left
  // out, the second gets its own colour, the main button takes its hint from another key and the
  // second button's text is not bold.
  const isZV = isAppZV()
  const deleteTitle = getLocalizedString('deleteAccount.primaryButtonTitle')
  const keepTitle = getLocalizedString('deleteAccount.secondaryButtonTitle')
  return (
    <>
      <KXCategoryHeader
        showBackIcon
        onBackPress={onBack}
        title={getLocalizedString('deleteAccount.headerTitle')}
        customTitleStyle={headerTitle()}
        showDivider
        testID="deleteAccount:header"
      />
      <ScrollView contentContainerStyle={styles.page}>
        <Text
          style={[KXStyle.preset07_bold, {marginBottom: HD(isZV ? 20 : 10)}]}
          testID="deleteAccount:title"
        >
          {getLocalizedString('deleteAccount.title')}
        </Text>
        {!isZV && (
          <Text style={styles.description} testID="deleteAccount:Description1">
            {getLocalizedString('deleteAccount.description1')}
          </Text>
        )}
        <Text style={[styles.description, isZV && styles.descriptionZV]} testID="deleteAccount:Description2">
          {getLocalizedString('deleteAccount.description2')}
        </Text>
        <View style={styles.footer}>
          <MainButton
            title={deleteTitle}
            accessibilityLabel={deleteTitle}
            accessibilityHint={getLocalizedString(
              isZV
                ? 'accessibilityLabel.deleteAccountPrimaryButton'
                : 'accessibilityHint.deleteAccountPrimaryButton',
            )}
            onPress={onDelete}
            testID="deleteAccount:PrimaryButton"
          />
          <KXButton
            type="emphasisSubtle"
            size="medium"
            title={keepTitle}
            accessibilityLabel={keepTitle}
            accessibilityHint={getLocalizedString('accessibilityHint.deleteAccountSecondaryButton')}
            onPress={onKeep}
            textStyle={isZV ? KXStyle.preset06 : KXStyle.preset06_bold}
            testID="deleteAccount:SecondaryButton"
          />
        </View>
      </ScrollView>
    </>
  )
}

/**
 * `page` grows to at least the height of the scroll view, and `footer` takes what the texts leave
 * and pushes the buttons to the bottom. With long texts nothing is left over, so the page scrolls
 * and `marginTop` keeps the distance. `descriptionZV` must come after `description` in the style
 * array to override a colour. Its own colour is read once, when the module loads, unlike
 * `headerTitle()`, which is called on each render.
 */
const styles = StyleSheet.create({
  page: {flexGrow: 1, padding: WD(20)},
  description: {...KXStyle.preset08, marginBottom: HD(20)},
  descriptionZV: {color: readColor(Core.Neutral.n80)},
  footer: {flexGrow: 1, justifyContent: 'flex-end', gap: HD(20), marginTop: HD(20)},
})

/*
 * Shows the legal rows of the account menu in a scrolling list, under a header whose back arrow
 * returns to the previous page. The rows come from `accountLegalItems` by way of `useStored`.
 * `SectionComponent` gets no press handler from here, so a change to what a row does belongs with
 * the rows or with that component.
 */
import {ScrollView, StyleSheet, View} from 'react-native'
import KXCategoryHeader from '@/components/headers/KXCategoryHeader'
import {accountLegalItems} from '@/components/organisms/accountMenu/menuRows'
import {SectionComponent} from '@/components/organisms/accountMenu/SectionComponent'
import {HD} from '@/components/tokens/scaling'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import type {ScreenProps} from '@/types/routes'
import {headerTitle, pageStyles} from './pageStyles'

export function LegalScreen({navigation}: ScreenProps<'Legal'>) {
  const items = useStored(accountLegalItems)
  return (
    <View style={pageStyles.container}>
      <KXCategoryHeader
        showBackIcon
        onBackPress={() => navigation.goBack()}
        title={getLocalizedString('legalSettings.heading')}
        customTitleStyle={headerTitle()}
        showDivider
        testID="legalAccount:header"
      />
      <ScrollView contentContainerStyle={styles.rows}>
        <SectionComponent items={items} testID="AccountComponentLegalSettings:LegalSettings" />
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({rows: {paddingVertical: HD(8)}})

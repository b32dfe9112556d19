/*
 * Shows the support rows of the account menu as one section, with or without the settings rows.
 * The hasSettings flag picks both the item source and the title, so the two must change together.
 */
import {moreSupportItems, supportAndSettingsItems} from '@/components/organisms/accountMenu/menuRows'
import {SectionComponent} from '@/components/organisms/accountMenu/SectionComponent'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'

export function SupportSection({hasSettings = false}: {hasSettings?: boolean}) {
  const items = useStored(hasSettings ? supportAndSettingsItems : moreSupportItems)
  // The title also serves as the section's test ID, which therefore follows the localized text.
  const title = getLocalizedString(hasSettings ? 'plp.supportAndSettings' : 'plp.support')
  return <SectionComponent items={items} title={title} showDivider showInnerDivider testID={title} />
}

/*
 * Draws the two page headers of the app in the combinations of icons, titles and right-hand text
 * that their props allow. The samples hold no state and pass no press handlers, so they show
 * looks, not navigation.
 */
import KXAppHeader from '@/components/headers/KXAppHeader'
import KXCategoryHeader from '@/components/headers/KXCategoryHeader'
import {Section, State} from '../Section'

/**
 * Texts of KXAppHeader come with a flag of their own: title with showTitle, rightTitle with
 * showRightTitle. The onboarding sample passes neither title nor showTitle. The samples with
 * "Clear All" and "Skip" have the same set of props and differ only in the length of their texts,
 * so keep one long and one short when changing them.
 */
export const Headers = () => (
  <>
    <Section title="KXAppHeader">
      <State name="logo" isWide>
        <KXAppHeader showDivider />
      </State>
      <State name="title" isWide>
        <KXAppHeader showBackIcon showTitle title="Store Details" showDivider />
      </State>
      <State name="title and close" isWide>
        <KXAppHeader
          showTitle
          title="Filters"
          showRightIcon
          rightIconAccessibilityLabel="Close"
          showDivider
        />
      </State>
      <State name="right text" isWide>
        <KXAppHeader
          showBackIcon
          showTitle
          title="A title that is longer than its place"
          showRightTitle
          rightTitle="Clear All"
          isLinkText
        />
      </State>
      <State name="title with a short right text" isWide>
        <KXAppHeader
          showBackIcon
          showTitle
          title="Choose a Store"
          showRightTitle
          rightTitle="Skip"
          isLinkText
        />
      </State>
      <State name="onboarding" isWide>
        <KXAppHeader isOnboarding showBackIcon showRightTitle rightTitle="Continue as Guest" isLinkText />
      </State>
    </Section>
    <Section title="KXCategoryHeader">
      <State name="search" isWide>
        <KXCategoryHeader showBackIcon title="Household" showRightIcon showDivider />
      </State>
      <State name="menu" isWide>
        <KXCategoryHeader showBackIcon title="My Shopping List" showRightIcon showKebabMenu />
      </State>
    </Section>
  </>
)

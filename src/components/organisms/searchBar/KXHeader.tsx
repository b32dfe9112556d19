import {useNavigation} from '@/hooks/useNavigation'
import {KXPlpSearchHeader, type KXPlpSearchHeaderProps} from './KXPlpSearchHeader'
import {useSearchEntry} from './useSearchEntry'

export const HeaderTestID = 'Header'

type KXHeaderProps = KXPlpSearchHeaderProps & {
  /** Called before the screen closes. */
  handleBack?: () => void
}

/** A page header with a back button, the search bar and the scan button. */
export function KXHeader({handleBack, ...overrides}: KXHeaderProps) {
  const navigation = useNavigation()
  const entry = useSearchEntry()
  const onBackPress = () => {
    handleBack?.()
    navigation.goBack()
  }
  return (
    <KXPlpSearchHeader
      testID={HeaderTestID}
      showBackIcon
      onBackPress={onBackPress}
      {...entry}
      {...overrides}
    />
  )
}

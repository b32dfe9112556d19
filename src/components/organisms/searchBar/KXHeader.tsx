import {useNavigation} from '@/hooks/useNavigation'
import {KXPlpSearchHeader, type KXPlpSearchHeaderProps} from './KXPlpSearchHeader'
import {useSearchEntry} from './useSearchEntry'

export const HeaderTestID = 'Header'

type KXHeaderProps = KXPlpSearchHeaderProps & {
  /** Runs before the screen closes. */
  handleBack?: () => void
}

/** The top of a page: back, search and scan. */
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

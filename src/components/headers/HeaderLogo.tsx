/*
 * Draws the logo of the running brand. Only the second brand's logo depends on `isOnboarding`, at
 * 42 instead of 31 units; the other logo stays at 44.
 */
import {View} from 'react-native'
import {HeaderIcon, HeaderIconZV} from '@/assets/icons/logos'
import {isAppZV} from '@/config/brand'
import {HD, WD} from '../tokens/scaling'

export function HeaderLogo({isOnboarding}: {isOnboarding: boolean}) {
  // This size is used in the `isAppZV` branch alone.
  const size = isOnboarding ? 42 : 31
  return isAppZV() ? (
    <View accessible accessibilityRole="image" accessibilityLabel="Zolvane, image">
      <HeaderIconZV width={WD(size)} height={HD(size)} />
    </View>
  ) : (
    <View accessible accessibilityRole="image" accessibilityLabel="Kovex, image">
      <HeaderIcon width={WD(44)} height={HD(44)} />
    </View>
  )
}

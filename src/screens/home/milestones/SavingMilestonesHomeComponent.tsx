import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {lazyComponent} from '@/components/layout/lazyComponent'
import {SheetSlot} from '@/components/sheet/SheetSlot'
import {Core, readColor} from '@/components/tokens/colors'
import {isKXApp} from '@/config/brand'
import {useIsFocused} from '@/hooks/useFocus'
import {useProfile} from '@/hooks/useStored'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {HomeComponent} from '../HomeComponent'
import {takeNewMilestone} from './milestones'
import {useUpgradeLogout} from './useUpgradeLogout'

const MilestoneComponent = lazyComponent(() => import('./MilestoneComponent'), 'MilestoneComponent')

// After a login it takes a moment until the wallet is stored.
const checkDelayMs = 3000

/** The feed, or in its place the card of a savings milestone that the shopper has just reached. */
export function SavingMilestonesHomeComponent() {
  const profile = useProfile()
  const isFocused = useIsFocused()
  const [lifetimeSavings, setLifetimeSavings] = useState<number>()
  useUpgradeLogout()

  useEffect(() => {
    if (!isUserAlreadyLoggedIn()) return
    const timer = setTimeout(async () => {
      const savings = takeNewMilestone()
      if (savings === undefined || !isKXApp()) return
      // The feed stays until the card's code has loaded.
      await MilestoneComponent.preload().then(
        () => setLifetimeSavings(savings),
        () => undefined,
      )
    }, checkDelayMs)
    return () => clearTimeout(timer)
  }, [])

  const isCardShown = lifetimeSavings !== undefined && Boolean(profile?.email) && isFocused
  return (
    <>
      {isCardShown ? <View style={styles.page} /> : <HomeComponent />}
      <SheetSlot>
        {isCardShown && (
          <MilestoneComponent
            lifetimeSavings={lifetimeSavings}
            userName={profile?.firstName ?? ''}
            onClose={() => setLifetimeSavings(undefined)}
          />
        )}
      </SheetSlot>
    </>
  )
}

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: readColor(Core.white)}})

import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ViewDivider} from '@/components/layout/ViewDivider'
import {AccountLoginSectionComponent} from '@/components/organisms/accountMenu/AccountLoginSectionComponent'
import {AccountSettingsFooter} from '@/components/organisms/accountMenu/AccountSettingsFooter'
import {appUpdateBtn} from '@/components/organisms/accountMenu/appUpdateBtn'
import {DisplayBarcode} from '@/components/organisms/barcode/DisplayBarcode'
import {KXInstaCart} from '@/components/organisms/contentTiles/KXInstaCart'
import {KXRefreshTokenLogin} from '@/components/organisms/pickupCart/KXRefreshTokenLogin'
import {SheetSlot} from '@/components/sheet/SheetSlot'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isEcommerceEnabled} from '@/config/switches'
import {useProfile, useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import RouteNames from '@/utils/routeNames'
import {MorePage} from './MorePage'
import {MoreTopTabs} from './MoreTopTabs'
import {pageStyles} from './pageStyles'
import {RecentOrderCarusel} from './recentOrders/RecentOrderCarusel'
import {SocialCTA} from './SocialCTA'
import {SupportSection} from './SupportSection'
import {KovexTiles} from './tiles/KovexTiles'

/** Kovex's More page: the shopper's hub while e-commerce is on, else a page of tiles. */
export function PlpIdleSearch({unreadCount}: {unreadCount: number}) {
  const isHub = Boolean(useStored(isEcommerceEnabled))
  const profile = useProfile()
  const [showModalOpen, setShowModalOpen] = useState(false)
  const [isRedeemCoupons, setIsRedeemCoupons] = useState(false)

  return (
    <>
      <MorePage>
        {isHub && (
          <>
            {profile?.email ? (
              <>
                <Text accessibilityRole="header" style={styles.greeting} testID="AccountSettings:UserInfo">
                  {`${getLocalizedString('account.greetingTitle')} ${profile.firstName ?? ''}`}
                </Text>
                <MoreTopTabs unreadCount={unreadCount} setShowLoginModalOpen={setShowModalOpen} />
                <RecentOrderCarusel />
              </>
            ) : (
              <AccountLoginSectionComponent />
            )}
            <SupportSection hasSettings />
            <ViewDivider />
          </>
        )}
        <View testID="PlpIdleSearch:container">
          <KovexTiles
            hasCouponsOnly={isHub}
            unreadCount={unreadCount}
            onRedeem={() => setIsRedeemCoupons(true)}
          />
        </View>
        <View testID="PlpIdleSearch:container">
          <KXInstaCart />
          {!isHub && (
            <View style={styles.support}>
              <SupportSection />
              {appUpdateBtn()}
            </View>
          )}
          <ViewDivider style={isHub && pageStyles.deepBand} />
          <SocialCTA />
        </View>
        <AccountSettingsFooter />
      </MorePage>
      <KXRefreshTokenLogin
        showModalOpen={showModalOpen}
        setShowModalOpen={setShowModalOpen}
        targetScreenName={RouteNames.orderListScreen}
      />
      <SheetSlot>{isRedeemCoupons && <DisplayBarcode setIsRedeemCoupons={setIsRedeemCoupons} />}</SheetSlot>
    </>
  )
}

const styles = StyleSheet.create({
  greeting: {...KXStyle.preset04_bold, marginHorizontal: WD(20), marginTop: HD(12)},
  support: {marginTop: HD(12)},
})

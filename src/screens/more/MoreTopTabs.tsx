import {StyleSheet, View} from 'react-native'
import {Touchable} from '@/components/buttons/Touchable'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {useNavigation} from '@/hooks/useNavigation'
import {getLocalizedString, type LocalizationKey} from '@/localization/localization'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readPreferredStore} from '@/localStorage/profile'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import {Constants, eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import {readUserCredentials} from '@/utils/userStorage'
import {myStoreParams, openInbox} from './ways'

type MoreTopTabsProps = {unreadCount: number; setShowLoginModalOpen: (isOpen: boolean) => void}

export function MoreTopTabs({unreadCount, setShowLoginModalOpen}: MoreTopTabsProps) {
  const navigation = useNavigation()

  const openOrders = async () => {
    const {ecommToken} = await readUserCredentials()
    if (isUserAlreadyLoggedIn() && !ecommToken) {
      setShowLoginModalOpen(true)
      GAManager.trackEvent(eventName.MODAL_VIEW, {event_parameter1: Constants.REFRESH_TOKEN_LOGIN_MODAL})
    } else navigation.navigate(RouteNames.orderListScreen)
  }

  const openStore = () => {
    const storeId = LocalStorage.getItem<string>(StorageKeys.STORE_ID)
    if (!readPreferredStore()?.address?.address1) navigation.push(RouteNames.storeFinder)
    else if (storeId) navigation.navigate(RouteNames.storeDetails, myStoreParams(storeId))
  }

  return (
    <View style={styles.cards}>
      <View style={styles.row} testID="MoreTopTabsTopContainer:TestID">
        <Card
          name="Profile"
          text="moreTopTabs.yourProfile"
          onPress={() => navigation.navigate(RouteNames.profile)}
        />
        <Card
          name="Messages"
          text="moreTopTabs.messages"
          hasDot={unreadCount > 0}
          onPress={() => openInbox(navigation)}
        />
      </View>
      <View style={styles.row} testID="MoreTopTabsBottomContainer:TestID">
        <Card name="Order" text="moreTopTabs.yourOrders" onPress={openOrders} />
        <Card name="Store" text="moreTopTabs.yourStore" onPress={openStore} />
      </View>
    </View>
  )
}

type CardProps = {name: string; text: LocalizationKey; hasDot?: boolean; onPress: () => void}

function Card({name, text, hasDot, onPress}: CardProps) {
  return (
    <Touchable
      accessibilityLiveRegion="polite"
      onPress={() => onPress()}
      style={styles.card}
      testID={`MoreTopTabs${name}Container:TestID`}
    >
      <View>
        <Text style={KXStyle.preset08_bold} testID={`MoreTopTabs${name}Text:TestID`}>
          {getLocalizedString(text)}
        </Text>
        {hasDot && <View style={styles.dot} testID="MoreTopTabs:UnreadDot" />}
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  cards: {gap: HD(12), marginHorizontal: WD(20), marginTop: HD(16), marginBottom: HD(8)},
  row: {flexDirection: 'row', gap: WD(12)},
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: HD(52),
    borderWidth: 1,
    borderRadius: WD(8),
    borderColor: readColor(Core.Neutral.n30),
  },
  dot: {
    position: 'absolute',
    top: 0,
    right: WD(-11),
    width: WD(8),
    height: WD(8),
    borderRadius: WD(4),
    backgroundColor: readColor(Core.Primary.p60),
  },
})

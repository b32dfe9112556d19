/*
 * Fills a screen whose service call failed with a drawing, a title, a subtitle and a button that
 * leads away. The screen's name and the status code together select the texts, with general ones
 * for every other combination. The chosen title is also reported to analytics, so the event tells
 * what the user has read.
 */
import {NavigationContext} from '@react-navigation/native'
import {type ReactNode, use, useEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {getLocalizedString} from '@/localization/localization'
import {eventName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import RouteNames from '@/utils/routeNames'
import KXButton from '../buttons/KXButton'
import {NothingFoundDrawing} from '../layout/NothingFoundDrawing'
import {Text} from '../text/Text'
import {Core, readColor} from '../tokens/colors'
import {HD, WD} from '../tokens/scaling'
import {KXStyle} from '../tokens/textPresets'

type ServiceErrorProps = {
  /** "Product", "Publications", "SearchPLP", "Store", "Coupon" or "SubCategory"; others show the general texts. */
  forScreen: string
  statusCode?: number
  /** Called by the button. Default: opens Home. */
  navigateToHome?: () => void
  /** The title of a button that doesn't open Home. */
  buttonText?: string
  /** Rendered below the button. */
  children?: ReactNode
}

/**
 * Looked up once, when the module loads, as are the texts in `screens`. A later change of language
 * doesn't reach them, whereas the default button text is looked up on every render.
 */
const general = {
  title: getLocalizedString('serviceError.title'),
  subtitle: getLocalizedString('serviceError.subtitle'),
}

const storeNotFound = {
  title: getLocalizedString('serviceError.noPublicationsFoundTitle'),
  subtitle: getLocalizedString('serviceError.noPublicationsFoundSubTitle'),
}

/**
 * A screen's own texts apply only to the statuses listed with it. A new screen needs an entry
 * here; without one it gets the general texts.
 */
const screens: Record<string, typeof general & {statuses: number[]}> = {
  Product: {
    statuses: [400, 403, 404, 422],
    title: getLocalizedString('serviceError.productNotFoundTitle'),
    subtitle: getLocalizedString('serviceError.productNotFoundSubTitle'),
  },
  Publications: {statuses: [400, 403], ...storeNotFound},
  SearchPLP: {statuses: [400, 403], ...storeNotFound},
  Store: {
    statuses: [404],
    title: getLocalizedString('serviceError.store_title'),
    subtitle: getLocalizedString('serviceError.store_subtitle'),
  },
  Coupon: {
    statuses: [410],
    title: getLocalizedString('serviceError.coupon_not_available_title'),
    subtitle: getLocalizedString('serviceError.coupon_not_available_subtitle'),
  },
  SubCategory: {
    statuses: [404],
    title: getLocalizedString('serviceError.subCategory_title'),
    subtitle: getLocalizedString('serviceError.subCategory_subtitle'),
  },
}

export function ServiceError({
  forScreen,
  statusCode,
  navigateToHome,
  buttonText: ownText,
  children,
}: ServiceErrorProps) {
  // Not `useNavigation`, which throws outside the navigation, where the root's boundary shows this.
  const navigation = use(NavigationContext)
  // A plain lookup would also find inherited members. For the name "constructor" it would return a
  // function without `statuses`, and the next line would throw.
  const own = Object.hasOwn(screens, forScreen) ? screens[forScreen] : undefined
  // `Number` lets a code that arrives as the string "404" match too. A missing code becomes `NaN`,
  // which is in none of the lists, so the general texts are shown. "Store" with 404 gets its own
  // texts, but with 400 the general ones.
  const {title, subtitle} = own?.statuses.includes(Number(statusCode)) ? own : general
  const buttonText = ownText ?? getLocalizedString('serviceError.btnText')

  // Reports once per combination of screen, status and title. `navigateToHome` isn't a dependency
  // because it isn't read here, so a caller that passes a new function on every render causes no
  // further events.
  useEffect(() => {
    GAManager.trackEvent(eventName.ERROR_MESSAGE, {
      event_parameter18: title,
      event_parameter15: statusCode,
      screen_name: forScreen,
    })
  }, [forScreen, statusCode, title])

  // A given `navigateToHome` replaces the navigation entirely. Without it and outside the
  // navigation, `navigation` is undefined and a press does nothing, so a caller there has to pass
  // its own function.
  return (
    <View style={styles.page}>
      <View style={styles.drawing}>
        <NothingFoundDrawing />
      </View>
      <Text accessibilityLabel={title} accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text accessibilityLabel={subtitle} style={styles.subtitle}>
        {subtitle}
      </Text>
      <KXButton
        type="emphasisBold"
        size="medium"
        title={buttonText}
        accessibilityLabel={buttonText}
        onPress={() => (navigateToHome ? navigateToHome() : navigation?.navigate(RouteNames.home))}
        style={styles.button}
      />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', padding: WD(20)},
  drawing: {marginTop: HD(20), marginBottom: HD(12)},
  title: {
    ...KXStyle.preset05_bold,
    marginTop: HD(5),
    textAlign: 'center',
    color: readColor(Core.Neutral.n90),
  },
  subtitle: {
    ...KXStyle.preset08,
    marginTop: HD(15),
    marginHorizontal: WD(13),
    textAlign: 'center',
    color: readColor(Core.Neutral.n80),
  },
  button: {alignSelf: 'stretch', marginTop: HD(18), paddingHorizontal: WD(16)},
})

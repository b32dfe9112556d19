import type {JourneyScreenProps} from '../../components/organisms/onboardingFlow/onboardingFlow'
import RouteNames from '../../utils/routeNames'

export type PasswordScreenProps = Pick<JourneyScreenProps, 'navigation'>

/** An open login screen keeps its parameters: they tell where the sign-in began. */
export const navigateToLogin = (navigation: PasswordScreenProps['navigation']) =>
  navigation.navigate(RouteNames.login, undefined, {merge: true})

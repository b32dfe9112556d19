/*
 * Builds the full-page messages for a failed load and for an empty result around one shared
 * drawing; only the failure page has a button, which calls the handler it was given.
 */
import {Icons} from '../../assets/icons/Icons'
import {EmptyPage} from '../../components/layout/EmptyPage'
import {WD} from '../../components/tokens/scaling'
import {isAppZV} from '../../config/brand'
import {getLocalizedString} from '../../localization/localization'

const Drawing = () => {
  // The capital letter matters: JSX reads a lowercase tag as a built-in element, not as the
  // component held in a variable.
  const Picture = isAppZV() ? Icons.SearchNoResultZV : Icons.SearchNoResult
  return <Picture width={WD(96)} height={WD(96)} />
}

/** Stands in place of categories or products that didn't come. */
export const LoadFailure = ({onRetry}: {onRetry: () => void}) => (
  <EmptyPage
    testID="Catalogue:Failure"
    drawing={<Drawing />}
    title={getLocalizedString('serviceError.title')}
    description={getLocalizedString('error.message')}
    action={{
      title: getLocalizedString('failedScreen.tryAgain'),
      onPress: onRetry,
      testID: 'Catalogue:TryAgain',
    }}
  />
)

export const NoProducts = () => (
  <EmptyPage drawing={<Drawing />} title={getLocalizedString('plp.noProductsFound')} />
)

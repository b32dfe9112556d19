import {Icons} from '../../assets/icons/Icons'
import {isAppZV} from '../../config/brand'
import {getLocalizedString} from '../../localization/localization'
import {WD} from '../tokens/scaling'
import {EmptyPage} from './EmptyPage'

export const NothingFoundDrawing = () => {
  const Picture = isAppZV() ? Icons.SearchNoResultZV : Icons.SearchNoResult
  return <Picture width={WD(96)} height={WD(96)} />
}

/** Stands in place of a page's content that didn't come. */
export const LoadFailure = ({onRetry}: {onRetry: () => void}) => (
  <EmptyPage
    testID="LoadFailure"
    drawing={<NothingFoundDrawing />}
    title={getLocalizedString('serviceError.title')}
    description={getLocalizedString('error.message')}
    action={{
      title: getLocalizedString('failedScreen.tryAgain'),
      onPress: onRetry,
      testID: 'LoadFailure:TryAgain',
    }}
  />
)

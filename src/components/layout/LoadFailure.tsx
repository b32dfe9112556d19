import {getLocalizedString} from '../../localization/localization'
import {EmptyPage} from './EmptyPage'
import {NothingFoundDrawing} from './NothingFoundDrawing'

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

import {getLocalizedString} from '@/localization/localization'
import {EmptyPage} from './EmptyPage'
import {NothingFoundDrawing} from './NothingFoundDrawing'

/** Shown instead of a page's content when it couldn't be loaded. */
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

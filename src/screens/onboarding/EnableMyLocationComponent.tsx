/*
 * Renders the step that asks for the shopper's location: brand picture, three paragraphs and a
 * single button. The screen above owns the request and passes down a busy flag and a handler. This
 * step has no link to skip it, so the button is the one way forward offered here.
 */
import {Icons} from '@/assets/icons/Icons'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import {KXLoader} from '@/components/loader/KXLoader'
import {MainButton} from '@/components/organisms/form/MainButton'
import {isAppZV} from '@/config/brand'
import {getLocalizedString} from '@/localization/localization'
import {StepPage} from './StepPage'

/**
 * While isBusy is true, the button is disabled and the loader appears; both end together when the
 * flag goes back to false.
 */
type EnableMyLocationProps = {isBusy: boolean; handleShareMyLocation: () => void}

export function EnableMyLocationComponent({isBusy, handleShareMyLocation}: EnableMyLocationProps) {
  const Picture = isAppZV() ? Icons.LocationIconZV : Icons.LocationIcon
  // The loader is a sibling after the page, not part of it, so the texts stay mounted while the
  // position is being found.
  return (
    <>
      <StepPage
        header={<KXAppHeader showDivider />}
        picture={<Picture testID="Location:Image" />}
        title={getLocalizedString('enableMyLocation.title')}
        paragraphs={[
          getLocalizedString('enableMyLocation.bodyText'),
          getLocalizedString('enableMyLocation.bodyText2'),
          getLocalizedString('enableMyLocation.bodyText3'),
        ]}
        testIDs={testIDs}
        footer={
          <MainButton
            title={getLocalizedString('enableMyLocation.primaryButtonTitle')}
            disable={isBusy}
            onPress={handleShareMyLocation}
            testID="EnableMyLocation:HandleShareMyLocation"
          />
        }
      />
      {isBusy && <KXLoader />}
    </>
  )
}

/**
 * The paragraph ids stand in the same order as the three paragraphs passed above; keep both lists
 * the same length.
 */
const testIDs = {
  title: 'EnableMyLocation:Title',
  paragraphs: [
    'EnableMyLocation:LocationInstruction1',
    'EnableMyLocation:LocationInstruction2',
    'EnableMyLocation:LocationInstruction3',
  ],
  footer: 'EnableLocation:Footer',
}

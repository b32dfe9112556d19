/*
 * Shows the alerts, toasts and banners with which the app tells a shopper about results and
 * problems. Messages that are part of a page are drawn at once in a State. Alerts go through
 * Opener, which hands its child a close function, and the alert calls that function from its own
 * buttons. Nothing is deleted, sent or opened by a press here.
 */
import {KXAlert} from '@/components/alerts/KXAlert'
import {KXGuestAlert} from '@/components/alerts/KXGuestAlert'
import {ProfileAlert} from '@/components/banner/ProfileAlert'
import {KXErrorToast} from '@/components/toasts/KXErrorToast'
import {KXErrorView} from '@/components/toasts/KXErrorView'
import {ServiceError} from '@/components/toasts/ServiceError'
import {
  PROFILE_ERROR,
  PROFILE_INFORMATIONAL,
  PROFILE_SUCCESS,
  PROFILE_WARNING,
} from '@/utils/constants/account'
import {UNCLIP_SUCCESS} from '@/utils/constants/coupons'
import {Opener, Section, State} from '../Section'

/**
 * For required-looking actions that have no result in the gallery, such as signing up or going to
 * the home page.
 */
const none = () => undefined

/**
 * Each button of the alert with two buttons gets close, so it can be left by any of them. The
 * alert with one button uses the cancel button for its OK, so its title and handler are those of
 * cancel, and no okBtnClick is passed. The guest alert gets close only as guestAlertVisibility,
 * because its two actions do nothing. The description of the warning toast ends in a space, since
 * the link text "log in" continues the sentence. The headings of the profile alerts are also the
 * keys and names of their samples, so they must differ from each other. The last sample leaves out
 * the subheading.
 */
export const Messages = () => (
  <>
    <Section title="KXAlert">
      <Opener name="alert with two buttons">
        {close => (
          <KXAlert
            title="Delete this list?"
            subtitle="The products on it stay in your other lists."
            okBtnTitle="Delete"
            cancelBtnTitle="Cancel"
            okBtnClick={close}
            cancelBtnClick={close}
            crossBtnClick={close}
          />
        )}
      </Opener>
      <Opener name="alert with one button">
        {close => (
          <KXAlert
            title="There is no room for another product on your list"
            subtitle="Take something off before you add more."
            cancelBtnTitle="OK"
            showBothButton={false}
            showSingleButton
            cancelBtnClick={close}
            crossBtnClick={close}
          />
        )}
      </Opener>
    </Section>
    <Section title="KXGuestAlert">
      <Opener name="guest alert">
        {close => (
          <KXGuestAlert signupClick={none} continueAsGuestClick={none} guestAlertVisibility={close} />
        )}
      </Opener>
    </Section>
    <Section title="KXErrorToast">
      <State name="error" isWide>
        <KXErrorToast
          messageTitle="Something went wrong"
          messageDescription="Please try again in a moment."
        />
      </State>
      <State name="warning with link" isWide>
        <KXErrorToast
          isWarning
          messageTitle="You are not logged in"
          messageDescription="To see your coupons please "
          isAuthError
          bannerLinkText="log in"
        />
      </State>
    </Section>
    <Section title="KXErrorView">
      <State name="message">
        <KXErrorView message="The email or the password is not right." />
      </State>
      <State name="message with action">
        <KXErrorView message="There is an account with this email already." showCTA ctaText="Log In" />
      </State>
    </Section>
    <Section title="ServiceError">
      <State name="product not found" isWide>
        <ServiceError forScreen="Product" statusCode={404} navigateToHome={none} />
      </State>
    </Section>
    <Section title="ProfileAlert">
      {[PROFILE_SUCCESS, PROFILE_ERROR, PROFILE_WARNING, PROFILE_INFORMATIONAL].map(heading => (
        <State key={heading} name={heading} isWide>
          <ProfileAlert heading={heading} subheading="Your phone number was changed." />
        </State>
      ))}
      <State name="without a second line" isWide>
        <ProfileAlert heading={UNCLIP_SUCCESS} />
        <ProfileAlert heading={PROFILE_ERROR} />
      </State>
    </Section>
  </>
)

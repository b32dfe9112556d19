/*
 * Shows the shopper's profile and edits one part of it at a time in a sheet. `edit` stores the
 * label of the part in `field` and mounts the sheet, which reports its result to
 * `onProfileUpdate`; that unmounts it and shows the outcome in a banner or an alert. Texts refused
 * by the server are kept here, because the sheet loses its own state when it unmounts, and are
 * handed back if the same part is opened again.
 */
import {useEffect, useState} from 'react'
import {ScrollView} from 'react-native'
import {SafeAreaView} from 'react-native-safe-area-context'
import {KXAlert} from '@/components/alerts/KXAlert'
import {KXProfileHeader} from '@/components/headers/KXProfileHeader'
import {ProfileFields} from '@/components/layout/labels'
import {SheetSlot} from '@/components/sheet/SheetSlot'
import {isAppZV} from '@/config/brand'
import {useIsFocused} from '@/hooks/useFocus'
import {useScreenView} from '@/hooks/useScreenView'
import {getLocalizedString} from '@/localization/localization'
import {logOutUser} from '@/localStorage/session'
import {resetCartCount} from '@/slices/cart'
import {useAppDispatch} from '@/slices/hooks'
import {resetLogin} from '@/slices/login'
import type {ScreenProps} from '@/types/routes'
import {buttonName, eventName, screenName} from '@/utils/analyticsNames'
import {GAManager} from '@/utils/GAManager'
import {resetNavigation} from '@/utils/navigation'
import RouteNames from '@/utils/routeNames'
import {pageStyles} from '../pageStyles'
import {useStatusBanner} from '../useStatusBanner'
import type {FieldTexts} from './fieldRules'
import {Profile} from './Profile'
import {ProfileUpdateComponent} from './ProfileUpdateComponent'
import type {ProfileUpdateProps} from './useProfileUpdateComponent'

export function ProfileScreen({navigation}: ScreenProps<'Profile'>) {
  const dispatch = useAppDispatch()
  const {scrollViewRef, banner, showBanner, hideBanner} = useStatusBanner()
  const [field, setField] = useState('')
  const [isEditing, setIsEditing] = useState(false)
  const [refusedTexts, setRefusedTexts] = useState<FieldTexts>()
  const [isPasswordChanged, setIsPasswordChanged] = useState(false)
  useScreenView(screenName.PROFILE)

  const edit = (fieldTitle: string) => {
    GAManager.trackButtonClick(buttonName.UPDATE_PROFILE)
    // Refused texts belong to the part they were typed for. After a refused email, opening the
    // email again shows it for correction, while opening the name starts from the stored profile.
    if (fieldTitle !== field) setRefusedTexts(undefined)
    setField(fieldTitle)
    setIsEditing(true)
    hideBanner()
  }

  // `edit` tracks a click of its own, so one tap here records two button clicks.
  const addAssociateId = () => {
    GAManager.trackButtonClick(buttonName.ADD_ASSOCIATE_ID)
    edit(ProfileFields.associateIDNo)
  }

  // Closing by hand gives up the refused texts as well, so the next opening starts from the stored
  // values.
  const closeModal = () => {
    GAManager.trackButtonClick(buttonName.CLOSE)
    setIsEditing(false)
    setRefusedTexts(undefined)
  }

  // `refused` is set only when saving a profile field failed. A success or a refused password
  // passes undefined, which clears the texts of an earlier attempt.
  const onProfileUpdate: ProfileUpdateProps['onUpdate'] = (isSuccess, _title, message, refused) => {
    setIsEditing(false)
    setRefusedTexts(refused)
    // `field` still holds the label here, since closing the sheet doesn't reset it. A password
    // change in the ZV app is announced by an alert; every other result, failures included, goes
    // to the banner.
    if (isSuccess && isAppZV() && field === ProfileFields.changePassword) setIsPasswordChanged(true)
    else showBanner(isSuccess, message)
  }

  // The cart count and the login state are reset before the onboarding stack replaces the current
  // screens, so that the new screens don't start from the old login state.
  const signOut = () => {
    GAManager.trackButtonClick(buttonName.SIGN_OUT)
    GAManager.trackEvent(eventName.USER_SIGNOUT)
    dispatch(resetCartCount())
    dispatch(resetLogin())
    logOutUser()
    resetNavigation(navigation, RouteNames.onBoardingStack)
  }

  return (
    <SafeAreaView edges={['top']} style={pageStyles.container}>
      <KXProfileHeader
        showBackIcon
        onLeftTitlePress={() => navigation.goBack()}
        middleTitle={getLocalizedString('profileHeader.title')}
        showDivider
      />
      <ScrollView ref={scrollViewRef} keyboardShouldPersistTaps="always">
        {banner}
        <Profile onEdit={edit} onAddAssociateId={addAssociateId} onSignOut={signOut} />
      </ScrollView>
      <SheetSlot>
        {isEditing && (
          <ProfileUpdateComponent
            title={field}
            refusedTexts={refusedTexts}
            closeModal={closeModal}
            onUpdate={onProfileUpdate}
          />
        )}
      </SheetSlot>
      {isPasswordChanged && <PasswordChangedAlert onClose={() => setIsPasswordChanged(false)} />}
    </SafeAreaView>
  )
}

// iOS shows no alert while the sheet is still closing.
const alertDelay = 500

/**
 * Waits until the delay has passed and the screen has focus. If the shopper leaves first, nothing
 * is drawn, and the alert appears on return, because the parent keeps it mounted until `onClose`.
 */
function PasswordChangedAlert({onClose}: {onClose: () => void}) {
  const isFocused = useIsFocused()
  const [isDue, setIsDue] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), alertDelay)
    // Stops the timer if the alert is unmounted within the delay.
    return () => clearTimeout(timer)
  }, [])

  if (!isDue || !isFocused) return null
  return (
    <KXAlert
      title={getLocalizedString('profileUpdate.passwordChanged')}
      subtitle={getLocalizedString('profileUpdate.passwordChangedSuccessfully')}
      okBtnTitle={getLocalizedString('profileUpdate.returnToProfile')}
      cancelBtnTitle=" "
      okBtnClick={onClose}
      crossBtnClick={onClose}
      isProfileSuccessAlert
      testID="ProfileUpdate:ChangePassword"
    />
  )
}

/*
 * Renders the employee id field and decides when the id is checked. The parent owns the id and the
 * flag that shows errors, while the result of a check arrives through the store as
 * `empIdValidationError`. Typing discards the old result and requests a check at full length; a
 * changed last name can request another. Format errors and the stored result merge into one text
 * below the field.
 */
import {type Ref, useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, type TextInput, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import KXTextInput from '@/components/inputs/KXTextInput'
import {fieldBorder} from '@/components/organisms/form/formFields'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {isAssociateOffersEnabled} from '@/config/switches'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import {userEmpIDValidationReset} from '@/slices/signUp'
import {isValidEmployeeID} from '@/utils/validators'

type EmployeeIDComponentProps = {
  id: string
  lastName: string
  setUserEmployeeID: (id: string) => void
  validateEmployeeID: (id: string) => void
  showEmployeeIDError: boolean
  setShowEmployeeIDError: (isShown: boolean) => void
  currentRef?: Ref<TextInput>
  setIsFocused?: (isFocused: boolean) => void
}

/** An id is checked when it reaches the length `longest`, and again for a new last name if it has `checkedAgain`. */
const withOffers = {longest: 10, checkedAgain: 7}
/**
 * Both lengths agree here: the ninth character starts the check, and an id of nine is also the one
 * checked again.
 */
const withoutOffers = {longest: 9, checkedAgain: 9}

/** Waits until the shopper has finished typing the last name. */
const typingPauseMs = 500

/**
 * Returns undefined for a well-formed id, which lets the caller's `??` move on to the result of
 * the check.
 */
const textForForm = (id: string) => {
  if (id === '') return getLocalizedString('signUP.associateRequiredErrorMessage')
  if (!isValidEmployeeID(id)) return getLocalizedString('signUP.associateValidIDErrorMessage')
}

export function EmployeeIDComponent({
  id,
  lastName,
  setUserEmployeeID,
  validateEmployeeID,
  showEmployeeIDError,
  setShowEmployeeIDError,
  currentRef,
  setIsFocused,
}: EmployeeIDComponentProps) {
  const dispatch = useAppDispatch()
  const {empIdValidationError} = useAppSelector(state => state.userRegisterReducer)
  const hasOffers = useStored(isAssociateOffersEnabled)
  const lengths = hasOffers ? withOffers : withoutOffers
  const [errorText, setErrorText] = useState('')

  // The format comes first, then the stored result. With neither, the last text stays as it was,
  // and `showEmployeeIDError` decides whether it is seen.
  const nextErrorText = textForForm(id) ?? empIdValidationError ?? errorText
  // Setting state while rendering makes React render again at once. The comparison ends this: on
  // the second pass both texts are equal.
  if (nextErrorText !== errorText) setErrorText(nextErrorText)
  const isErrorShown = showEmployeeIDError && errorText !== ''

  // The old result is dropped before a new check starts, so that it is not taken for the verdict
  // on the new text. The check gets `text`, because `id` still holds the previous value here. As
  // `maxLength` is the same number, the check starts with the last character that fits: the tenth
  // with offers, the ninth without.
  const employeeIdHandler = (text: string) => {
    dispatch(userEmpIDValidationReset())
    setShowEmployeeIDError(false)
    setUserEmployeeID(text)
    if (text.length === lengths.longest) validateEmployeeID(text)
  }

  // Only an id with a stored error is sent again. The values are read when the timer fires, so an
  // id edited during the pause is judged as it is then.
  const checkAgain = useEffectEvent(() => {
    if (id.length === lengths.checkedAgain && empIdValidationError) validateEmployeeID(id)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: every new last name starts its own pause.
  useEffect(() => {
    // A new last name cancels the running timer. Three letters typed 200 ms apart lead to one
    // call, 500 ms after the third. The timer also runs once after mounting.
    const timer = setTimeout(() => checkAgain(), typingPauseMs)
    return () => clearTimeout(timer)
  }, [lastName])

  return (
    <View>
      {hasOffers && (
        <Text style={styles.title}>
          {getLocalizedString('signUP.Enter7digitsMessage')}
          <Text style={styles.star}> *</Text>
        </Text>
      )}
      <KXTextInput
        accessibilityLabel={getLocalizedString('signUP.accessibilityLabel.associatedId')}
        aria-invalid={isErrorShown}
        keyboardType="numeric"
        returnKeyType="done"
        maxLength={lengths.longest}
        value={id}
        onChangeText={employeeIdHandler}
        currentRef={currentRef}
        setIsFocused={setIsFocused}
        showError={isErrorShown}
        style={fieldBorder(isErrorShown)}
        testID="KXSignUp:EmployeeID"
      />
      {isErrorShown && (
        <View style={styles.errorRow}>
          <Glyphs.ExclamationIcon size={18} color={readColor(Core.Support.error)} />
          <Text accessibilityRole="alert" style={styles.error}>
            {errorText}
          </Text>
        </View>
      )}
    </View>
  )
}

/**
 * `flexShrink` keeps a long message beside the icon by letting it wrap.
 */
const styles = StyleSheet.create({
  title: {...KXStyle.preset09_bold, marginBottom: HD(4)},
  star: {color: readColor(Core.Support.error)},
  errorRow: {flexDirection: 'row', alignItems: 'center', gap: WD(5), marginTop: HD(4)},
  error: {...KXStyle.preset10, flexShrink: 1, color: readColor(Core.Support.error)},
})

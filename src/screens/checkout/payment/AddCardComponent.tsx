/*
 * Puts the card form, the address form and the save button into one bottom sheet. `useAddCard`
 * holds the entries, the banner, the loader and the saving, and this component connects them to
 * the views. The `moves` object from the hook is shared by both forms and gets the scroll view and
 * the content, so that it can bring a field into view. The only state kept here is whether the
 * list of states is open.
 */
import {useState} from 'react'
import {Keyboard, StyleSheet, View} from 'react-native'
import {KXLoader} from '@/components/loader/KXLoader'
import {MainButton} from '@/components/organisms/form/MainButton'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {SheetSlot} from '@/components/sheet/SheetSlot'
import {KXErrorToast} from '@/components/toasts/KXErrorToast'
import {HD, WD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'
import {AddressComponent} from './AddressComponent'
import {CardDetailsComponent} from './CardDetailsComponent'
import {StateSheet} from './StateSheet'
import {SuggestedAddressComponent} from './SuggestedAddressComponent'
import {type AddCardProps, useAddCard} from './useAddCard'

/** The sheet with the forms for a card and its billing address. Render it only while it is open. */
export function AddCardComponent(props: AddCardProps) {
  const {
    moves,
    cardForm,
    addressForm,
    banner,
    showLoader,
    suggestedAddress,
    onCloseModal,
    onPressSaveAddressButton,
  } = useAddCard(props)
  const [isChoosingState, setIsChoosingState] = useState(false)
  // Affects only the title, which speaks of editing once a card number is known.
  const hasCard = Boolean(props.paymentInstrumentsCBS?.cardDetails?.number)

  const openStates = () => {
    // The state is picked from a list, so the keyboard is closed first and does not cover it.
    Keyboard.dismiss()
    setIsChoosingState(true)
  }
  // Goes through the same `onChange` as typed text, so the form handles a chosen state like any
  // other entry.
  const chooseState = (state: string) => {
    addressForm.onChange('state', state)
    setIsChoosingState(false)
  }

  // The list of states and the corrections lie in the overlay, so the form stays mounted below
  // them and keeps its entries. `collapsable={false}` keeps the content as a native view on
  // Android, where a view used only for layout may be removed and could then not be measured.
  return (
    <BottomSheet
      visible={props.showModal}
      onClose={onCloseModal}
      title={getLocalizedString(hasCard ? 'card.editCard' : 'card.addCard')}
      closeIconSize={24}
      scrollRef={view => moves.holdScrollView(view)}
      header={
        banner.description !== '' && (
          <KXErrorToast
            messageTitle={banner.title}
            messageDescription={banner.description}
            onErrorCrossIconPress={banner.clear}
            testID="Address:ErrorBanner"
          />
        )
      }
      overlay={
        <>
          {showLoader && <KXLoader testID="Address:Loader" />}
          <SheetSlot>
            {isChoosingState && (
              <StateSheet
                state={addressForm.values.state}
                onChoose={chooseState}
                onClose={() => setIsChoosingState(false)}
              />
            )}
          </SheetSlot>
          <SheetSlot>{suggestedAddress && <SuggestedAddressComponent {...suggestedAddress} />}</SheetSlot>
        </>
      }
      titleTestID="Address:Title"
      closeTestID="Address:Close"
      backdropTestID="Address:Backdrop"
      testID="Address:Sheet"
    >
      <View ref={view => moves.holdContent(view)} collapsable={false} style={styles.content}>
        <CardDetailsComponent form={cardForm} moves={moves} />
        <AddressComponent form={addressForm} moves={moves} onStatePress={openStates} />
        <MainButton
          title={getLocalizedString('address.save')}
          onPress={onPressSaveAddressButton}
          testID="Address:Save"
        />
      </View>
    </BottomSheet>
  )
}

const styles = StyleSheet.create({
  content: {gap: HD(24), paddingHorizontal: WD(20), paddingTop: HD(16), paddingBottom: HD(24)},
})

/*
 * Shows the check box and the radio button of the app in fixed and in working states. Samples that
 * set only a starting look get constant props, while two pieces of local state drive the samples
 * that the gallery itself must update after a press.
 */
import {useState} from 'react'
import KXCheckBox from '@/components/checkbox/KXCheckBox'
import KXRadioButton from '@/components/checkbox/KXRadioButton'
import {Section, State} from '../Section'

/**
 * Shared by the unchecked and the checked sample, so that the two differ only in their value.
 */
const consent = 'I would like to receive e-mails with coupons, offers and news from the stores near me.'

export function Choices() {
  // The box reports a press through onPress and is drawn from checked, so the handler must flip
  // this value: true becomes false on the first press.
  const [isOwnedChecked, setIsOwnedChecked] = useState(true)
  // The setter is passed to onClicked as it is, so the value that the button reports becomes the
  // state. The sample beside it stays selected, because the two aren't linked as a group.
  const [isSelected, setIsSelected] = useState(false)
  return (
    <>
      <Section title="KXCheckBox">
        <State name="unchecked">
          <KXCheckBox content={consent} />
        </State>
        <State name="checked">
          <KXCheckBox content={consent} checkBoxValue />
        </State>
        <State name="owned by its caller">
          <KXCheckBox
            content="Pickup today"
            multiChecked
            checked={isOwnedChecked}
            onPress={() => setIsOwnedChecked(!isOwnedChecked)}
          />
        </State>
        <State name="rule not met yet">
          <KXCheckBox type="ValidationCheckMark" content="At least 8 characters" state={false} />
        </State>
        <State name="rule met">
          <KXCheckBox type="ValidationCheckMark" content="At least 8 characters" state />
        </State>
      </Section>
      <Section title="KXRadioButton">
        <State name="press to select">
          <KXRadioButton content="Relevance" isSelected={isSelected} onClicked={setIsSelected} />
        </State>
        <State name="selected">
          <KXRadioButton content="Price" isSelected />
        </State>
      </Section>
    </>
  )
}

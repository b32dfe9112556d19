/*
 * Shows how an order is or was paid: a card with its brand, last digits and expiry, or a PayPal
 * line. The payment type picks the branch. For a new card, getShownCard first turns the gateway's
 * fields into the short strings that Card expects. Card then looks up the brand in a table to get
 * a display name and a mark.
 */
import {StyleSheet, View} from 'react-native'
import {CardAmex, CardDiscover, CardMaster, CardVisa, PaypalLogo} from '@/assets/icons/cards'
import type {Icon} from '@/assets/icons/drawing'
import {Text} from '@/components/text/Text'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {CardType, CardTypeCyberSource, OrderPaymentType} from '@/utils/constants/payment'

/**
 * Strings ready for display. Card adds only the brand's name and the word for the expiry.
 */
type ShownCard = {cardType?: string; cardNumber?: string; cardExpiryDate?: string}

type PaymentInformationProps = {paymentType?: string | false; cardDetails?: ShownCard}

/**
 * Matching is exact and case-sensitive, and the first entry that lists the type wins. Amex has
 * several spellings, so both 'Amex' and 'american express' end up as Amex.
 */
const brands: {types: string[]; name: string; Mark: Icon}[] = [
  {types: [CardTypeCyberSource.visa], name: CardType.VISA, Mark: CardVisa},
  {types: [CardTypeCyberSource.mastercard], name: CardType.MASTER, Mark: CardMaster},
  {types: [CardTypeCyberSource.amex, CardType.amex, CardType.AMEX], name: CardType.AMEX, Mark: CardAmex},
  {types: [CardTypeCyberSource.discover], name: CardType.DISCOVERY, Mark: CardDiscover},
]

/**
 * Raw card fields. The year needs four digits, since its third and fourth are cut out: 04 and 2031
 * give 04/31, whereas a two-digit year would leave nothing after the slash. Number 378282XXXXX0005
 * becomes *0005, and a missing number leaves just the asterisk.
 */
type TokenisedCard = {type?: string; number?: string; expirationMonth?: string; expirationYear?: string}

/** The details to show of a card that the payment gateway has accepted. */
export const getShownCard = (card: TokenisedCard): ShownCard => ({
  cardType: card.type,
  cardNumber: `*${card.number?.slice(-4) ?? ''}`,
  cardExpiryDate: `${card.expirationMonth ?? ''}/${card.expirationYear?.slice(2, 4) ?? ''}`,
})

export function PaymentInformation({paymentType, cardDetails}: PaymentInformationProps) {
  // Without a payment type the whole row is left out, including its padding. Any type other than
  // CYBER_SOURCE falls to the PayPal line.
  if (!paymentType) return null
  return (
    <View style={styles.row} testID="PaymentInformation:TestID">
      {paymentType === OrderPaymentType.CYBER_SOURCE ? <Card {...cardDetails} /> : <PaidByPayPal />}
    </View>
  )
}

function Card({cardType, cardNumber, cardExpiryDate}: ShownCard) {
  // An unknown type isn't an error: 'jcb' finds no brand, so the heading reads "jcb *0005" and no
  // mark is drawn.
  const brand = brands.find(({types}) => types.includes(cardType ?? ''))
  const heading = `${brand?.name ?? cardType ?? ''} ${cardNumber ?? ''}`
  const expiry = `${getLocalizedString('paymentOption.expires')} ${cardExpiryDate ?? ''}`
  return (
    <>
      {brand && (
        <View testID="PaymentInformation:cardLogo">
          <brand.Mark />
        </View>
      )}
      <View style={styles.texts}>
        <Text
          accessibilityLabel={heading}
          style={KXStyle.preset08_bold}
          testID="PaymentInformationHeading:TestID"
        >
          {heading}
        </Text>
        <Text
          accessibilityLabel={expiry}
          style={KXStyle.preset08}
          testID="PaymentInformationDescription:TestID"
        >
          {expiry}
        </Text>
      </View>
    </>
  )
}

function PaidByPayPal() {
  const text = getLocalizedString('paymentOption.paidByPaypal')
  return (
    <>
      <View testID="PaymentInformation:cardLogo">
        <PaypalLogo />
      </View>
      <Text accessibilityLabel={text} style={KXStyle.preset08} testID="PaymentInformationDescription:TestID">
        {text}
      </Text>
    </>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: WD(12),
    paddingHorizontal: WD(20),
    paddingVertical: HD(16),
  },
  texts: {flex: 1},
})

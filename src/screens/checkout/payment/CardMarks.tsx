/*
 * Renders a row of brand logos and swaps in the highlighted version for the brand that equals
 * `selected`. Without `selected`, or with a brand that isn't listed, all logos stay plain.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {
  CardAmex,
  CardAmexSelected,
  CardDiscover,
  CardDiscoverSelected,
  CardMaster,
  CardMasterSelected,
  CardVisa,
  CardVisaSelected,
} from '@/assets/icons/cards'
import {WD} from '@/components/tokens/scaling'
import {CardType} from '@/utils/constants/payment'

/**
 * The order here is the order on screen. `Plain` and `Selected` are capitalised because JSX treats
 * lowercase tags as built-in elements. Each `brand` also serves as React key, so it must be
 * unique.
 */
const marks = [
  {brand: CardType.VISA, Plain: CardVisa, Selected: CardVisaSelected},
  {brand: CardType.MASTER, Plain: CardMaster, Selected: CardMasterSelected},
  {brand: CardType.AMEX, Plain: CardAmex, Selected: CardAmexSelected},
  {brand: CardType.DISCOVERY, Plain: CardDiscover, Selected: CardDiscoverSelected},
]

/** The logos of the card brands that the shop accepts. */
export function CardMarks({selected, style}: {selected?: string; style?: StyleProp<ViewStyle>}) {
  return (
    <View style={[styles.row, style]}>
      {marks.map(({brand, Plain, Selected}) => (
        <View key={brand} testID={`Card:${brand}${brand === selected ? 'Selected' : ''}`}>
          {brand === selected ? <Selected /> : <Plain />}
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row', gap: WD(8)}})

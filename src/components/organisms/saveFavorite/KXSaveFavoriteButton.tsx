/*
 * Shows a heart that is filled when the product is saved, and nothing at all while shopping lists
 * are switched off. The hook decides both the state and what a press does, and the rest is derived
 * from `isSelected`.
 */
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {isShoppingListEnabled} from '@/config/switches'
import {useStored} from '@/hooks/useStored'
import {getLocalizedString} from '@/localization/localization'
import {type SaveFavoriteProps, useKXSaveFavoriteButton} from './useKXSaveFavoriteButton'

/** Kovex's heart button, 48 by 48 points. */
export function KXSaveFavoriteButton(props: SaveFavoriteProps) {
  // `Heart` is a component of its own so that its hook runs only when the switch is on.
  return useStored(isShoppingListEnabled) ? <Heart {...props} /> : null
}

function Heart(props: SaveFavoriteProps) {
  const {isSelected, onPress} = useKXSaveFavoriteButton(props)
  const state = getLocalizedString(
    isSelected ? 'accessibilityLabel.favoriteSelected' : 'accessibilityLabel.favoriteUnselected',
  )
  // Either the fill or the outline is made transparent: a selected heart has only its fill, an
  // unselected one only its outline.
  const clear = readColor(Core.Common.transparent)
  return (
    <Touchable
      accessibilityLabel={`${state} ${props.productData.description ?? ''}`}
      activeOpacity={0.5}
      hitSlop={HD(32)}
      onPress={onPress}
      testID={isSelected ? 'FavoriteButton:Selected' : 'FavoriteButton:UnSelected'}
    >
      <Glyphs.FavoriteIcon
        size={48}
        color={isSelected ? readColor(Core.Support.error) : clear}
        outlineHeartColor={isSelected ? clear : readColor(Core.Neutral.n60)}
      />
    </Touchable>
  )
}

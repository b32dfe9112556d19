/*
 * Shows the search distance as a chip that opens a bottom sheet with the choices. The parent owns
 * the value; only whether the sheet is open is kept here. A choice closes the sheet and is
 * reported upwards, and the chip's label follows when the new value comes back.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Touchable} from '@/components/buttons/Touchable'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {getLocalizedString} from '@/localization/localization'
import {FilterChip} from './FilterChip'

/**
 * The value is what the parent stores and compares; the label is only for display.
 */
const distanceDataList = [
  {label: '10 Miles', value: '10Miles'},
  {label: '25 Miles', value: '25Miles'},
  {label: '50 Miles', value: '50Miles'},
]

export function DistanceDropDown({value, onChange}: {value: string; onChange: (value: string) => void}) {
  const [isOpen, setIsOpen] = useState(false)
  const title = getLocalizedString('chooseStore.distance')
  // A value outside the list, such as an empty one, finds nothing: the chip then shows the general
  // title and looks unselected.
  const chosen = distanceDataList.find(option => option.value === value)

  const choose = (next: string) => {
    setIsOpen(false)
    // Choosing the current distance again just closes the sheet, which spares the parent a change
    // that changes nothing.
    if (next !== value) onChange(next)
  }

  return (
    <>
      <FilterChip
        title={chosen?.label ?? title}
        isSelected={chosen !== undefined}
        onPress={() => setIsOpen(true)}
        caret={<Glyphs.DownCaratIcon size={12} color={readColor(Core.Neutral.n90)} />}
        testID="dropDown:testID"
      />
      <BottomSheet visible={isOpen} onClose={() => setIsOpen(false)} title={title}>
        {distanceDataList.map(option => (
          <Touchable key={option.value} onPress={() => choose(option.value)} style={styles.option}>
            <Text numberOfLines={1} style={option === chosen ? KXStyle.preset07_bold : KXStyle.preset07}>
              {option.label}
            </Text>
          </Touchable>
        ))}
      </BottomSheet>
    </>
  )
}

const styles = StyleSheet.create({
  option: {
    paddingVertical: HD(16),
    paddingHorizontal: WD(20),
    borderBottomWidth: 1,
    borderBottomColor: readColor(Core.Neutral.n20),
  },
})

import type {ComponentProps} from 'react'
import {StyleSheet} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {MainButton} from '../form/MainButton'

/** Grey until the step's entry is complete. */
export function StepButton(props: ComponentProps<typeof MainButton>) {
  return <MainButton {...props} style={props.disable && styles.waiting} />
}

const styles = StyleSheet.create({waiting: {backgroundColor: readColor(Core.Neutral.n40)}})

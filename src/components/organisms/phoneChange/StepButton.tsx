import type {ComponentProps} from 'react'
import {StyleSheet} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {MainButton} from '../form/MainButton'

/** The main button of a step. Grey while disabled. */
export function StepButton(props: ComponentProps<typeof MainButton>) {
  return <MainButton {...props} style={props.disable && styles.waiting} />
}

const styles = StyleSheet.create({waiting: {backgroundColor: readColor(Core.Neutral.n40)}})

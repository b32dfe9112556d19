/*
 * Keeps references to the inputs, field views and scroll container of both forms, so that
 * validation can move to a field by name. The refs fill the shared maps as views mount, and the
 * functions that move read them at call time. A field without a held view is skipped.
 */
import type {ScrollView, TextInput, View} from 'react-native'
import {HD} from '@/components/tokens/scaling'

export type CardField = 'name' | 'number' | 'expiry' | 'securityCode'
export type AddressField =
  'firstName' | 'lastName' | 'addressLine1' | 'addressLine2' | 'city' | 'state' | 'zipCode' | 'phone'
export type Field = CardField | AddressField

const SPACE_ABOVE = HD(12)

/** Focuses the fields of both forms and scrolls to them. The `hold…` functions are called by refs. */
export const createFieldMoves = () => {
  const inputs = new Map<Field, TextInput | null>()
  const places = new Map<Field, View | null>()
  let scrollView: ScrollView | null = null
  let content: View | null = null

  // React passes null to these refs on unmount, which the optional calls below tolerate.
  return {
    holdScrollView: (view: ScrollView | null) => {
      scrollView = view
    },
    holdContent: (view: View | null) => {
      content = view
    },
    holdInput: (field: Field, input: TextInput | null) => void inputs.set(field, input),
    holdPlace: (field: Field, place: View | null) => void places.set(field, place),
    focus: (field: Field) => inputs.get(field)?.focus(),
    // The offset is measured from the content, not the screen, so the current scroll position
    // doesn't matter. A field at 300 scrolls to 300 minus the space above.
    scrollTo: (field: Field) => {
      if (!content) return
      places
        .get(field)
        ?.measureLayout(content, (_, y) => scrollView?.scrollTo({y: y - SPACE_ABOVE, animated: true}))
    },
    scrollToTop: () => scrollView?.scrollTo({y: 0, animated: true}),
  }
}

export type FieldMoves = ReturnType<typeof createFieldMoves>

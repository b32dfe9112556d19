import {useState} from 'react'

/** A form's values, and which of its fields are marked as invalid. */
export const useFormFields = <Field extends string>(start: Record<Field, string>) => {
  const [values, setValues] = useState(start)
  const [marked, setMarked] = useState<Field[]>([])

  const change = (field: Field, text: string, isMarked = false) => {
    setValues(held => ({...held, [field]: text}))
    setMarked(fields => [...fields.filter(other => other !== field), ...(isMarked ? [field] : [])])
  }

  return {values, marked, setMarked, change}
}

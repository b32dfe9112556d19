type Fields = Record<string, unknown>

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** Merges objects field by field. Arrays and other values are replaced, and null removes a field. */
export const merge = <T>(whole: T, part: unknown): T => {
  if (!isRecord(whole) || !isRecord(part)) return part as T
  const result: Fields = {...whole}
  for (const [key, value] of Object.entries(part)) {
    if (value === null) delete result[key]
    else result[key] = merge(result[key], value)
  }
  return result as T
}

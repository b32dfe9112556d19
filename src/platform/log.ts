const secretName = /token|passw|pswd|secret|authorization|api.?key|card.?number|cvv/i

/** An HTTP client's error carries its request, headers and all: only its words are written. */
const withoutSecrets = (name: string, value: unknown) => {
  if (secretName.test(name)) return '(hidden)'
  return value instanceof Error ? `${value.name}: ${value.message}` : value
}

const printable = (detail: unknown) => {
  if (typeof detail !== 'object' || detail === null) return detail
  if (detail instanceof Error) return withoutSecrets('', detail)
  try {
    return JSON.parse(JSON.stringify(detail, withoutSecrets))
  } catch {
    return '(not printable)'
  }
}

/** The developer's log. Fields that are named like a secret are left out. */
export const log = (label: string, ...details: unknown[]) => console.log(label, ...details.map(printable))

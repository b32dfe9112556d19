const secretName = /token|passw|pswd|secret|authorization|api.?key|card.?number|cvv/i

/** An error of the HTTP client contains the request and its headers, so only its name and message are logged. */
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

/** Logs to the console, and hides fields whose names look like secrets. */
export const log = (label: string, ...details: unknown[]) => console.log(label, ...details.map(printable))

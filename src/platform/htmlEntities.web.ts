const reader = document.createElement('textarea')

const decodeEntity = (entity: string): string => {
  reader.innerHTML = entity
  return reader.value
}

/** The browser itself knows the entities; it is shown nothing but them. */
export const decodeEntities = (text: string): string =>
  text.replace(/&(#\d+|#x[\da-f]+|[a-z][a-z\d]*);?/gi, decodeEntity)

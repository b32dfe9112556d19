const reader = document.createElement('textarea')

const decodeEntity = (entity: string): string => {
  reader.innerHTML = entity
  return reader.value
}

/** The browser decodes the entities itself. It gets nothing else of the text, so no HTML is parsed. */
export const decodeEntities = (text: string): string =>
  text.replace(/&(#\d+|#x[\da-f]+|[a-z][a-z\d]*);?/gi, decodeEntity)

const getOwnId = (item: unknown) => (typeof item === 'object' ? (item as {id?: unknown} | null)?.id : item)

/** A unique key for each entry: its id, with a number if it is a duplicate, or its position if it has no id. */
export const getListKeys = <Item>(items: ArrayLike<Item>, getId: (item: Item) => unknown = getOwnId) => {
  const counts = new Map<string, number>()
  return Array.from(items, (item, index) => {
    const id = String(getId(item) ?? `#${index}`)
    const count = counts.get(id) ?? 0
    counts.set(id, count + 1)
    return count === 0 ? id : `${id}#${count}`
  })
}

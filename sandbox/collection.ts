import {merge} from './merge'

const DAY = 86_400_000

export type Collection<T> = {
  /** Returns the same array until a record changes. */
  all: () => readonly T[]
  get: (id: string) => T | undefined
  /** Merges `part` into the record with this id, or adds it if there is none. Null removes the record. */
  patch: (id: string, part: unknown) => void
}

/**
 * The initial data with all later changes. It is loaded again each day, so that its dates stay relative to the
 * current day.
 */
export const createCollection = <T>(load: (now: Date) => T[], idOf: (record: T) => string): Collection<T> => {
  const changes: [id: string, part: unknown][] = []
  let day = -1
  let records = new Map<string, T>()
  let list: readonly T[] | undefined

  const change = (id: string, part: unknown) => {
    list = undefined
    if (part === null) records.delete(id)
    else records.set(id, merge(records.get(id) ?? ({} as T), part))
  }
  const current = () => {
    const today = Math.floor(Date.now() / DAY)
    if (today !== day) {
      day = today
      list = undefined
      records = new Map(load(new Date()).map(record => [idOf(record), record]))
      for (const [id, part] of changes) change(id, part)
    }
    return records
  }

  return {
    all: () => {
      const all = current()
      list ??= [...all.values()]
      return list
    },
    get: id => current().get(id),
    patch: (id, part) => {
      current()
      changes.push([id, part])
      change(id, part)
    },
  }
}

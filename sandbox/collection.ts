import {merge} from './merge'

const DAY = 86_400_000

export type Collection<T> = {
  /** The same list until something changes. */
  all: () => readonly T[]
  get: (id: string) => T | undefined
  /** Lays a record over the one with this id, adds it where there is none, takes it away with null. */
  patch: (id: string, part: unknown) => void
}

/**
 * Start data with what was changed since. The data is loaded anew each day, so that its dates move with the
 * clock.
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

import {type ComponentType, lazy, Suspense, type SuspenseProps, useState, useSyncExternalStore} from 'react'
import {afterPaint} from '../../platform/idle'
import {loadCode} from '../../platform/loadCode'

// biome-ignore lint/suspicious/noExplicitAny: each component has its own properties
type AnyComponent = ComponentType<any>
type Part = {loaded?: AnyComponent; later: AnyComponent}

const failureShownMs = 250

let arrivals = 0
const listeners = new Set<() => void>()

const watchArrivals = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

const tellArrival = () => {
  arrivals += 1
  for (const listener of listeners) listener()
}

/**
 * A <Suspense> that shows a lazy component as soon as its code is there. React by itself keeps a fallback for 300 ms,
 * unless the boundary is rendered with new properties.
 */
export function CodeSuspense(props: SuspenseProps) {
  const count = useSyncExternalStore(watchArrivals, () => arrivals)
  return <Suspense name={`code ${count}`} {...props} />
}

/** Which of the two it is stays: a change would start the component anew. */
function LoadedOrLater({part, properties}: {part: Part; properties: object}) {
  const [Component] = useState(() => part.loaded ?? part.later)
  return <Component {...properties} />
}

/**
 * A component whose code is loaded when it is first drawn, below a <Suspense>: `name` is its export.
 * After `preload` it is drawn at once. Code that doesn't arrive ends at the nearest error boundary.
 */
export const lazyComponent = <Name extends string>(
  load: () => Promise<Record<Name, AnyComponent>>,
  name: Name,
) => {
  const preload = async () => {
    part.loaded ??= (await loadCode(load))[name]
    return {default: part.loaded}
  }
  // A lazy component keeps its failure. The next try needs a new one, once React has shown the failure of this one.
  const createLater = () =>
    lazy(() =>
      preload().then(
        loaded => {
          tellArrival()
          return loaded
        },
        error => {
          setTimeout(() => {
            part.later = createLater()
          }, failureShownMs)
          throw error
        },
      ),
    )
  const part: Part = {later: createLater()}

  const LazyComponent: AnyComponent = properties => <LoadedOrLater part={part} properties={properties} />
  return Object.assign(LazyComponent, {preload})
}

/** A lazy part of a screen: what surrounds it is painted before its code is asked for. */
export const lazyPart: typeof lazyComponent = (load, name) =>
  lazyComponent(() => afterPaint().then(load), name)

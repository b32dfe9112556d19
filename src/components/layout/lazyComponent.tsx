import {type ComponentType, lazy, Suspense, type SuspenseProps, useState, useSyncExternalStore} from 'react'
import {afterPaint} from '../../platform/idle'
import {loadCode} from '../../platform/loadCode'

// biome-ignore lint/suspicious/noExplicitAny: each component has its own props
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

/** Decided at mount, so that the tree doesn't remount when the code arrives. */
function LoadedOrLater({part, props}: {part: Part; props: object}) {
  const [Component] = useState(() => part.loaded ?? part.later)
  return <Component {...props} />
}

/**
 * A component whose code is loaded when it is first drawn, below a <Suspense>: `name` is its export.
 * After `preload` it is drawn at once. Code that doesn't arrive ends at the nearest error boundary.
 */
export const lazyComponent = <Name extends string, Module extends Record<Name, AnyComponent>>(
  load: () => Promise<Module>,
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

  const LazyComponent: AnyComponent = props => <LoadedOrLater part={part} props={props} />
  // The type of the component itself, which keeps its props, also those of a generic one.
  return Object.assign(LazyComponent, {preload}) as Module[Name] & {preload: typeof preload}
}

/** A lazy part of a screen: what surrounds it is painted before its code is asked for. */
export const lazyPart: typeof lazyComponent = (load, name) =>
  lazyComponent(() => afterPaint().then(load), name)

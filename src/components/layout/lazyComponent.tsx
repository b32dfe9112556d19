import {type ComponentType, lazy, Suspense, type SuspenseProps, useState, useSyncExternalStore} from 'react'
import {afterPaint} from '@/platform/idle'
import {loadCode} from '@/platform/loadCode'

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
 * A <Suspense> that shows a lazy component as soon as its code has loaded. By default React keeps a fallback for at
 * least 300 ms, unless the boundary re-renders with new props.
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
 * A component whose code is loaded when it first renders, below a <Suspense>. `name` is its export. After `preload` it
 * renders at once. If the code can't be loaded, the nearest error boundary catches the error.
 */
export const lazyComponent = <Name extends string, Module extends Record<Name, AnyComponent>>(
  load: () => Promise<Module>,
  name: Name,
) => {
  const preload = async () => {
    part.loaded ??= (await loadCode(load))[name]
    return {default: part.loaded}
  }
  // A lazy component keeps its error, so a retry needs a new one, created after React has reported this error.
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
  // Typed as the component itself, so that its props are checked, also those of a generic component.
  return Object.assign(LazyComponent, {preload}) as Module[Name] & {preload: typeof preload}
}

/** A lazy part of a screen. Its code is requested only after the rest of the screen has been painted. */
export const lazyPart: typeof lazyComponent = (load, name) =>
  lazyComponent(() => afterPaint().then(load), name)

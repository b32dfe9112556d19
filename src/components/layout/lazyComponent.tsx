import {type ComponentType, lazy, useState} from 'react'
import {loadCode} from '../../platform/loadCode'

// biome-ignore lint/suspicious/noExplicitAny: each component has its own properties
type AnyComponent = ComponentType<any>
type Part = {loaded?: AnyComponent; later: AnyComponent}

/** Which of the two it is stays: a change would start the component anew. */
function LoadedOrLater({part, properties}: {part: Part; properties: object}) {
  const [Component] = useState(() => part.loaded ?? part.later)
  return <Component {...properties} />
}

/**
 * A component whose code is loaded when it is first drawn, below a <Suspense>: `name` is its export.
 * After `preload` it is drawn at once.
 */
export const lazyComponent = <Name extends string>(
  load: () => Promise<Record<Name, AnyComponent>>,
  name: Name,
) => {
  const preload = async () => {
    part.loaded ??= (await loadCode(load))[name]
    return {default: part.loaded}
  }
  const part: Part = {later: lazy(preload)}

  const LazyComponent: AnyComponent = properties => <LoadedOrLater part={part} properties={properties} />
  return Object.assign(LazyComponent, {preload})
}

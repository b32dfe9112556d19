import {type ComponentType, lazy, useState} from 'react'
import {loadCode} from '../../platform/loadCode'

// biome-ignore lint/suspicious/noExplicitAny: each component has its own properties
type AnyComponent = ComponentType<any>

/**
 * A component whose code is loaded when it is first drawn, below a <Suspense>: `name` is its export.
 * After `preload` it is drawn at once.
 */
export const lazyComponent = <Name extends string>(
  load: () => Promise<Record<Name, AnyComponent>>,
  name: Name,
) => {
  let loaded: AnyComponent | undefined
  const preload = async () => {
    loaded ??= (await loadCode(load))[name]
    return {default: loaded}
  }
  const Later: AnyComponent = lazy(preload)

  const LazyComponent: AnyComponent = props => {
    // Which of the two it is stays: a change would start the component anew.
    const [Component] = useState(() => loaded ?? Later)
    return <Component {...props} />
  }
  return Object.assign(LazyComponent, {preload})
}

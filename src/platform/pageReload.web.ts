import {browserKeyOf} from './keyValueStore.web'

/** Reloads the page when another browser tab removes the stored value. */
export const reloadWhenRemoved = (key: string): void =>
  window.addEventListener('storage', event => {
    if (event.key === browserKeyOf(key) && event.newValue === null) window.location.reload()
  })

/** Only the last call of a burst runs, `delay` milliseconds after it. */
export const debounce = <Args extends unknown[]>(action: (...args: Args) => void, delay: number) => {
  let pending: ReturnType<typeof setTimeout> | undefined
  return (...args: Args) => {
    clearTimeout(pending)
    pending = setTimeout(() => action(...args), delay)
  }
}

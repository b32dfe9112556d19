/** In pixels: a press that moves further is a drag. */
const dragDistance = 8

const findRow = (target: EventTarget | null): HTMLElement | null => {
  let element = target as HTMLElement | null
  // In a text field, dragging selects text.
  if (element?.matches('input, textarea')) return null
  while (element) {
    const isWider = element.scrollWidth > element.clientWidth
    if (isWider && /auto|scroll/.test(getComputedStyle(element).overflowX)) return element
    element = element.parentElement
  }
  return null
}

/** Lets the mouse drag horizontal lists. Browsers support that only for touch. */
export const dragRowsByMouse = (): void => {
  let press: {row: HTMLElement; x: number; y: number; scrollLeft: number} | undefined
  let isDragged = false

  const begin = ({target, button, pointerType, clientX: x, clientY: y}: PointerEvent) => {
    isDragged = false
    const row = button === 0 && pointerType === 'mouse' ? findRow(target) : null
    press = row ? {row, x, y, scrollLeft: row.scrollLeft} : undefined
  }
  const move = ({clientX, clientY}: PointerEvent) => {
    if (!press) return
    const sideways = clientX - press.x
    const upOrDown = Math.abs(clientY - press.y)
    if (!isDragged && upOrDown > dragDistance && upOrDown > Math.abs(sideways)) press = undefined
    else if (isDragged || Math.abs(sideways) > dragDistance) {
      isDragged = true
      press.row.scrollLeft = press.scrollLeft - sideways
    }
  }
  const end = () => {
    press = undefined
  }
  // By default, a browser also drags images and links, and clicks the button on which a drag ends.
  const keepPicture = (event: Event) => press && event.preventDefault()
  const dropClick = (event: MouseEvent) => {
    if (!isDragged) return
    isDragged = false
    event.preventDefault()
    event.stopPropagation()
  }

  window.addEventListener('pointerdown', begin, true)
  window.addEventListener('pointermove', move)
  window.addEventListener('pointerup', end)
  window.addEventListener('pointercancel', end)
  window.addEventListener('dragstart', keepPicture)
  window.addEventListener('click', dropClick, true)
}

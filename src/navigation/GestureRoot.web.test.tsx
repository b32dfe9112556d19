/** @jest-environment jsdom */
import {act, useState} from 'react'
import {createRoot} from 'react-dom/client'
import {GestureRoot} from './GestureRoot.web'

const pressed: string[] = []

/** Two screens with a button in the same place. */
function Pages() {
  const [page, setPage] = useState('Start')
  const press = () => {
    pressed.push(page)
    if (page === 'Start') setPage('Buy')
  }
  return (
    <button key={page} type="button" onClick={press}>
      {page}
    </button>
  )
}

/** `count` is the event's `detail`: 2 for the second click of a double click. */
const click = (count: number) =>
  act(async () => {
    const event = new MouseEvent('click', {bubbles: true, cancelable: true, detail: count})
    document.querySelector('button')?.dispatchEvent(event)
  })

it('keeps a double click from the page that the first click opens', async () => {
  Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: true})
  const root = createRoot(document.body.appendChild(document.createElement('div')))
  await act(async () =>
    root.render(
      <GestureRoot>
        <Pages />
      </GestureRoot>,
    ),
  )
  await click(1)
  await click(2)
  expect(pressed).toEqual(['Start'])
  await click(1)
  await click(2)
  expect(pressed).toEqual(['Start', 'Buy', 'Buy'])
  await act(async () => root.unmount())
})

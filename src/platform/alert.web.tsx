/*
 * Shows alerts in a browser as modal dialogs. The open ones are in a list outside React, so
 * `showAlert` can be called from anywhere; the host subscribes to that list and renders its last
 * entry. Closing an alert takes it off the list by its name, and the one below appears. Alerts
 * shown while no host is mounted stay in the list until one is.
 */
import {useEffect, useRef, useSyncExternalStore} from 'react'
import type {AlertButton, AlertContent} from './alert'

/**
 * `name` identifies an alert by its texts. `buttons` has at least one entry, as the default is
 * already filled in.
 */
type OpenAlert = {name: string; content: AlertContent; buttons: AlertButton[]}

let openAlerts: OpenAlert[] = []
const listeners = new Set<() => void>()

/**
 * Replace the list only through this function, otherwise the host doesn't learn that it must
 * render again.
 */
const change = (alerts: OpenAlert[]) => {
  openAlerts = alerts
  for (const listener of listeners) listener()
}

/** Shows an alert. Does nothing if the same alert is already open. */
export const showAlert = (content: AlertContent): void => {
  // An empty array gets the "OK" button too, so that the alert can be closed.
  const buttons = content.buttons?.length ? content.buttons : [{text: 'OK'}]
  // Actions aren't part of the name: an alert with the same texts but another `onPress` counts as
  // a duplicate, and the open one keeps its own action.
  const name = JSON.stringify([content.title ?? '', content.message, buttons.map(button => button.text)])
  if (openAlerts.some(alert => alert.name === name)) return
  change([...openAlerts, {name, content, buttons}])
}

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => {
    listeners.delete(listener)
  }
}

/** Renders the newest alert. The one before shows again when it is closed. */
export const AlertHost = () => {
  // An entry stays the same object while it is on top, so a change further down the list causes no
  // render.
  const alert = useSyncExternalStore(subscribe, () => openAlerts.at(-1))
  // The key gives each alert a dialog of its own, so the effect that opens and focuses it runs
  // again for the next one.
  return alert ? <AlertWindow key={alert.name} alert={alert} /> : null
}

const AlertWindow = ({alert}: {alert: OpenAlert}) => {
  const {name, content, buttons} = alert
  const dialog = useRef<HTMLDialogElement>(null)

  useEffect(() => {
    // A modal dialog is above the app's own modals and traps the focus.
    const shown = dialog.current
    shown?.showModal()
    // Enter presses the only button. If there are two, it must not confirm anything by accident.
    const first = shown?.querySelector<HTMLElement>('[data-first]') ?? shown
    // Without a marked button the dialog itself gets the focus, which its `tabIndex` of -1 allows,
    // so that `onKeyDown` still receives Escape.
    first?.focus()
    return () => shown?.close()
  }, [])

  const close = (button?: AlertButton) => {
    // The alert leaves the list before the action runs. Otherwise an action that shows the same
    // texts again would be ignored as a duplicate.
    change(openAlerts.filter(other => other.name !== name))
    button?.onPress?.()
  }
  const leave = () => {
    // A single button is pressed whatever its style. Among several, only one with the cancel style
    // is: with a plain "Later" and "Update", the alert stays open unless it is cancelable, and
    // then it closes without an action.
    const cancel = buttons.length === 1 ? buttons[0] : buttons.find(({style}) => style === 'cancel')
    if (cancel) close(cancel)
    else if (content.cancelable) close()
  }

  return (
    <dialog
      ref={dialog}
      role="alertdialog"
      aria-labelledby={content.title ? 'alert-title' : undefined}
      aria-label={content.title ? undefined : 'Alert'}
      aria-describedby={content.message ? 'alert-message' : undefined}
      data-testid="Alert"
      tabIndex={-1}
      style={styles.window}
      onCancel={event => {
        // If the browser closed the dialog by itself, the alert would remain in the list and block
        // later ones with the same texts.
        event.preventDefault()
        leave()
      }}
      onClick={event => {
        // A click on the backdrop has the dialog itself as its target, while a click on the texts
        // or buttons has an element inside it.
        if (content.cancelable && event.target === dialog.current) close()
      }}
      onKeyDown={event => {
        // Keeps keys pressed in the alert from handlers further up the page.
        event.stopPropagation()
        if (event.key !== 'Escape') return
        // By default, the browser closes the dialog on the second Escape even if it isn't cancelable.
        event.preventDefault()
        // The keyup event would also close a sheet below the alert.
        window.addEventListener('keyup', keyUp => keyUp.stopPropagation(), {capture: true, once: true})
        leave()
      }}
    >
      <style>{backdrop}</style>
      <div style={styles.texts}>
        {content.title ? (
          <h2 id="alert-title" data-testid="Alert:Title" style={styles.title}>
            {content.title}
          </h2>
        ) : null}
        {content.message ? (
          <p id="alert-message" data-testid="Alert:Message" style={styles.message}>
            {content.message}
          </p>
        ) : null}
      </div>
      <div style={styles.buttons}>
        {buttons.map((button, index) => (
          <button
            key={index}
            type="button"
            data-testid={`Alert:Button-${index}`}
            data-first={buttons.length === 1 || button.style === 'cancel' || undefined}
            style={{
              ...styles.button,
              ...(index > 0 && styles.nextButton),
              ...(button.style === 'cancel' && styles.cancel),
              ...(button.style === 'destructive' && styles.destructive),
            }}
            onClick={() => close(button)}
          >
            {button.text}
          </button>
        ))}
      </div>
    </dialog>
  )
}

// Looks like a system alert, without the brand's colours.
const backdrop = `
[data-testid="Alert"]::backdrop {background: rgba(0, 0, 0, 0.35)}
[data-testid="Alert"] button:focus-visible {outline: 2px solid #0064d2; outline-offset: -3px}
`
/**
 * Drawn above the row of buttons and between two of them.
 */
const line = '1px solid #d4d4d8'
const styles = {
  window: {
    width: 280,
    maxWidth: 'calc(100vw - 48px)',
    maxHeight: 'calc(100vh - 48px)',
    margin: 'auto',
    padding: 0,
    border: 'none',
    outline: 'none',
    borderRadius: 14,
    overflow: 'auto',
    background: '#ffffff',
    color: '#111111',
    boxShadow: '0 8px 30px rgba(0, 0, 0, 0.25)',
    fontFamily: 'system-ui, sans-serif',
    textAlign: 'center',
  },
  texts: {padding: '20px 16px 18px'},
  title: {margin: 0, fontSize: 17, lineHeight: '22px', fontWeight: 600, overflowWrap: 'anywhere'},
  message: {
    margin: '4px 0 0',
    fontSize: 14,
    lineHeight: '19px',
    whiteSpace: 'pre-line',
    overflowWrap: 'anywhere',
  },
  buttons: {display: 'flex', borderTop: line},
  button: {
    flex: 1,
    minHeight: 46,
    padding: '10px 8px',
    border: 'none',
    background: 'transparent',
    color: '#0064d2',
    font: '400 17px system-ui, sans-serif',
    cursor: 'pointer',
  },
  nextButton: {borderLeft: line},
  cancel: {fontWeight: 600},
  destructive: {color: '#c81e1e'},
} as const

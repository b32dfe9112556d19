import type {AlertContent} from '../alert'
import {device} from './device'

const sameTexts = (one: AlertContent, other: AlertContent) =>
  one.title === other.title &&
  one.message === other.message &&
  one.buttons?.map(({text}) => text).join() === other.buttons?.map(({text}) => text).join()

// As on a phone, an alert that is still open is not shown a second time.
export const showAlert = (content: AlertContent) => {
  if (device.alerts.some(alert => alert.isOpen && sameTexts(alert, content))) return
  device.alerts.push({...content, isOpen: true})
}

export const AlertHost = () => null

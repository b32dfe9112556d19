/*
 * Records the shared content in `device.shared` and resolves without a dialog.
 */
import type {ShareContent} from '../share'
import {device} from './device'

export const share = async (content: ShareContent) => {
  device.shared.push(content)
}

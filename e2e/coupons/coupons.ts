/*
 * Finds the last button named "Clipped (", whatever count follows.
 */
import type {Page} from '@playwright/test'

export const clippedTab = (page: Page) => page.getByRole('button', {name: /^Clipped \(/}).last()

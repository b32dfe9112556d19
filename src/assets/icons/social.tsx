/*
 * Line icons for social networks, each a single path string given to mark without options, so that
 * their size, colour and line width follow its defaults.
 */
import {mark} from './drawing'

export const FacebookIcon = mark('M17 3h-2.5A4.5 4.5 0 0 0 10 7.5V22M6.5 11.5h10')
export const InstagramIcon = mark(
  'M8 3h8a5 5 0 0 1 5 5v8a5 5 0 0 1-5 5H8a5 5 0 0 1-5-5V8a5 5 0 0 1 5-5ZM8 12a4 4 0 1 0 8 0 4 4 0 1 0-8 0M17 7h.01',
)
export const TwitterIcon = mark('M3 3h5l13 18h-5ZM20 3l-6.4 7.4M4 21l6.4-7.4')
export const TikTokIcon = mark('M9.5 12a4.5 4.5 0 1 0 4.5 4.5V3c.4 3.2 2.6 5.3 6 5.5')
export const PinterestIcon = mark(
  'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0M12 10 9 21.5M8 13a4.6 4.6 0 1 1 5.5 2.3c-1.2.2-2.2-.2-2.6-1',
)

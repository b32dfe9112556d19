import {isBrowser} from '@/platform/system'

// Browsers show the system font until the app's own font has loaded.
const named = (face: string): string => (isBrowser ? `${face}, system-ui, sans-serif` : face)

export const fontFamily = {
  AgendaRegular: named('AgendaRegular'),
  AgendaBold: named('AgendaBold'),
}

export const fontFiles: Record<keyof typeof fontFamily, number> = {
  AgendaRegular: require('@/assets/fonts/Figtree-Regular.ttf'),
  AgendaBold: require('@/assets/fonts/Figtree-Bold.ttf'),
}

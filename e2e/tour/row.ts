import type {Page} from '@playwright/test'
import type {RouteName} from '@/utils/routeNames'
import type {TabName} from '../journey'
import type {Brand, LaunchOptions, Sandbox} from '../launch'

/** One screen or sheet: the launch options, then the steps that open it: `tab`, `link`, `press`, `steps`. */
export type TourRow = Omit<LaunchOptions, 'brand'> & {
  /** Unique in its file; names the test and the picture. */
  name: string
  /** The route on top at the end. */
  screen: RouteName
  /** For a screen that only one brand has. */
  only?: Brand
  /** Changes the server's data before the start. */
  prepare?: (sandbox: Sandbox) => void
  tab?: TabName
  link?: string
  /** Test ids, pressed one after the other. */
  press?: string[]
  steps?: (page: Page, brand: Brand) => Promise<unknown>
  /** The test id of an element that shows once the content has loaded. */
  shows?: string
  /** The picture shows the whole length of the scrolling page. */
  isLong?: boolean
}

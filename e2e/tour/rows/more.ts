/*
 * Describes the More tab and the screens behind it, for Ann and for a guest. The inbox rows share
 * one base that opens the tab and presses the notification box.
 */
import type {TourRow} from '../row'

const ann = {as: 'ann@example.com', tab: 'More'} as const
const guest = {as: 'guest', tab: 'More'} as const
const withTiles = {config: {IS_ECOMMERCE_ENABLED: 'false'}}
/**
 * `satisfies` checks the fields but keeps their exact types, so `message` can call `steps` with
 * just a page. An annotation would make it optional.
 */
const toInbox = {
  ...ann,
  ...withTiles,
  // Matches by the end of the test id, so the part before the colon may vary.
  steps: page => page.getByTestId(/:notificationBox$/).click(),
} satisfies Partial<TourRow>

export const rows: TourRow[] = [
  {...ann, name: 'signedIn', screen: 'Plp', isLong: true, shows: 'SocialCTA:Facebook'},
  {
    ...ann,
    name: 'lastOrders',
    screen: 'Plp',
    only: 'KX',
    // Also works as a check, since it waits for the element and fails without it.
    steps: page => page.getByTestId('RecentOrderTile:ViewAllOrders').scrollIntoViewIfNeeded(),
  },
  {...guest, name: 'guest', screen: 'Plp', isLong: true},
  {...ann, ...withTiles, name: 'tiles', screen: 'Plp', only: 'KX', isLong: true, shows: 'NotificationCount'},
  {...guest, name: 'listPrompt', screen: 'Plp', only: 'ZV', press: ['zVMore:myFavorites']},
  {...ann, name: 'legal', screen: 'Legal', only: 'KX', press: ['Support and Settings:Legal']},
  {
    ...toInbox,
    name: 'inbox',
    screen: 'inboxMessageScreen',
    isLong: true,
    shows: 'NotificationsInbox:Heading',
  },
  {
    ...toInbox,
    name: 'noMessages',
    screen: 'inboxMessageScreen',
    // Copies the messages into an array first, so that patching can't disturb the loop.
    prepare: ({state}) => {
      for (const {id} of [...state.messages.all()]) state.messages.patch(id, null)
    },
    shows: 'NotificationsInbox:NoMessagesHeading',
  },
  {
    ...toInbox,
    name: 'message',
    screen: 'inboxMessageDetailScreen',
    // These steps replace those of the base, so they have to call them first.
    steps: async page => {
      await toInbox.steps(page)
      await page.getByTestId('NotificationsInbox:ViewMessagem1').click()
      // The message is a document of its own in a frame, which can load after the screen around
      // it.
      await page.frameLocator('iframe[title=Message]').getByRole('heading').waitFor()
    },
  },
]

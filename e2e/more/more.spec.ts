/*
 * Checks the message inbox and what More shows after a sign-out. The first test follows the unread
 * count from 3 to 1 as one message is read and another deleted, then opens a message from a push.
 * The second first makes sure that the shopper's data is there, so that its absence later means
 * something.
 */
import {expect, expectScreen, openTab, press, sendLink, shown, stored, test} from '../journey'

const ann = 'ann@example.com'
const back = 'KXPlpSearchHeader:backIcon'

test('reads and deletes messages', async ({page, launch, sandbox}) => {
  await launch({as: ann, brand: 'ZV'})
  await openTab(page, 'More')
  await expect(shown(page, 'NotificationBox:unread')).toHaveText('3 Unread')
  await press(page, 'zVMore:notificationBox')
  await press(page, 'NotificationsInbox:ViewMessagem1')
  await expect(page.frameLocator('iframe[title=Message]').getByRole('heading')).toHaveText(
    'Your new weekly ad is here',
  )
  await press(page, back)
  await expect(page.getByTestId('NotificationsInbox:UnreadDot')).toHaveCount(2)

  const row = shown(page, 'NotificationsInbox:ViewMessagem2')
  await row.hover()
  const {x, y, width} = (await row.boundingBox())!
  await page.mouse.down()
  // The pointer rests on the middle of the row after the hover, so this drags it 150 pixels to the
  // left and uncovers the delete button.
  await page.mouse.move(x + width / 2 - 150, y + 30, {steps: 10})
  await page.mouse.up()
  await press(page, 'NotificationInBox:DeleteMessagem2')
  // The deleted message was itself unread, so its dot goes with it.
  await expect(page.getByTestId('NotificationsInbox:UnreadDot')).toHaveCount(1)
  await press(page, back)
  await expect(shown(page, 'NotificationBox:unread')).toHaveText('1 Unread')

  sandbox.push({type: 'messageCentre', messageId: 'm4'})
  await expectScreen(page, 'inboxMessageDetailScreen')
})

test('after a sign-out nothing of the shopper stays on More', async ({page, launch}) => {
  await launch({as: ann})
  await openTab(page, 'More')
  await expect(shown(page, 'RecentOrderTile:Order0')).toBeVisible()
  await expect(shown(page, 'Screen:Plp')).toContainText('Kovex v1.0.0 (1)')
  await openTab(page, 'Home')
  await sendLink(page, 'kxshop://account')
  await press(page, 'AccountSection: SignOutButton')
  // Waits until the sign-out has cleared the profile. Opening More sooner could still show the
  // shopper's data.
  await expect.poll(() => stored(page, 'userProfile')).toBeNull()

  await openTab(page, 'More')
  const more = shown(page, 'Screen:Plp')
  await expect(more.getByTestId('AccountLoginSection:SignInLink')).toBeVisible()
  // Runs after the sign-in link shows, because a count of 0 would also hold on a screen not drawn
  // yet. The word boundaries keep words such as "Announcements" from matching.
  await expect(more.getByText(/\bAnn\b|Recent Orders|Delete Account/)).toHaveCount(0)
  await expect(more.getByTestId('InstaCartComponent:Title')).not.toBeEmpty()
})

/**
 * Holds the wording of the message inbox, with separate texts for an empty inbox and for the
 * invitation to turn on notifications. The nested accessibilityLabel texts describe a control or
 * gesture, so they differ from the visible wording.
 */
export const inbox = {
  notificationsInbox: {
    heading: 'Messages',
    deleteButton: 'Delete',
    noMessages: 'No Messages',
    noMessagesSubHeading: 'Check back later to see updates and savings from Kovex',
    turnOnNotificationsHeading: "Don't Miss Out",
    turnOnNotificationsSubHeading: 'Get the latest updates and savings from your Kovex App',
    turnOnNotificationsButton: 'Turn on Notifications',
    accessibilityLabel: {
      turnOnNotificationsButton: 'Turn on Notifications Button',
      swipeLeft: 'Swipe left to get delete button',
    },
  },
  notification: {
    messages: 'Messages',
    unread: 'Unread',
  },
}

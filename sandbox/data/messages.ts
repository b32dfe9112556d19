import {daysFrom} from './clock'
import type {MessageData} from './types'

export const messages = (now: Date): MessageData[] => [
  {
    id: 'm1',
    title: 'Your weekly ad is here',
    text: 'New deals from today on.',
    sentAt: daysFrom(now, -1),
    isRead: false,
    html: '<h1>Your weekly ad is here</h1><p><a href="kxshop://weeklyad">See the deals</a></p>',
  },
  {
    id: 'm2',
    title: 'Welcome to Kovex',
    text: 'Good to have you with us.',
    sentAt: daysFrom(now, -20),
    isRead: true,
    html: '<h1>Welcome to Kovex</h1><p>Good to have you with us.</p>',
  },
]

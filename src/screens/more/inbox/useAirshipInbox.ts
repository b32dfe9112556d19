/*
 * Wraps the push service's inbox in a hook with a message list, a loading flag and operations that
 * keep the stored unread count in step. The three operations go through run, which handles
 * loading, errors and sign-outs in one place. Callers edit the list themselves after marking or
 * deleting.
 */
import {useState} from 'react'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {getSessionNumber} from '@/localStorage/session'
import {log} from '@/platform/log'
import {type InboxMessage, messageCentre} from '@/platform/push'

const getUnreadCount = (messages: InboxMessage[]) => messages.filter(({isRead}) => !isRead).length

const updateUnreadCount = (value: number) => LocalStorage.saveItem(StorageKeys.MESSAGE_UNREAD_COUNT, {value})

/** The push service's inbox. Only this hook writes the stored unread count. Errors are only logged. */
export const useAirshipInbox = () => {
  const [inboxMessages, setInboxMessages] = useState<InboxMessage[]>([])
  const [isLoading, setIsLoading] = useState(false)

  // Remembers the session at the start and drops an answer that arrives in another one, so a
  // former user's count is not stored after a sign-out. The last step follows the catch, so
  // loading ends after a failure or a dropped answer too.
  const run = <Answer>(operation: Promise<Answer>, onDone: (answer: Answer) => void) => {
    const session = getSessionNumber()
    setIsLoading(true)
    operation
      .then(answer => {
        if (getSessionNumber() === session) onDone(answer)
      })
      .catch(error => log('err', error))
      .then(() => setIsLoading(false))
  }

  const fetchInboxMessages = () =>
    run(messageCentre.getMessages(), answer => {
      // Drops empty entries and those without an ID before counting, so the count matches the
      // list.
      const messages = answer.filter(message => message?.id)
      updateUnreadCount(getUnreadCount(messages))
      setInboxMessages(messages)
    })

  // Works on the list as it was when the operation started. With 2 unread messages, handling one
  // of them stores 1; a read or unknown ID changes nothing, so the count cannot fall below zero.
  const countWithout = (id: string) => {
    const isUnread = inboxMessages.some(message => message.id === id && !message.isRead)
    if (isUnread) updateUnreadCount(getUnreadCount(inboxMessages) - 1)
  }

  return {
    inboxMessages,
    setInboxMessages,
    isLoading,
    fetchInboxMessages,
    markMessageAsRead: (id: string) => run(messageCentre.markRead(id), () => countWithout(id)),
    deleteMessage: (id: string) => run(messageCentre.remove(id), () => countWithout(id)),
  }
}

/*
 * Supplies the announcement banner with the announcements that the current shopper has not
 * dismissed, and with the handlers for dismissing one and following its link. A fetched document
 * is read into a list held in state, and the ids in local storage are filtered out of that list on
 * render. Dismissing writes only to storage, so the list in state still holds every announcement
 * that was read. An effect later trims the stored ids against the same list, which is why an empty
 * list must never reach that step.
 */
import {useQuery} from '@tanstack/react-query'
import {useEffect, useState} from 'react'
import {getAnnouncementContent} from '@/api/content'
import {useNavigation} from '@/hooks/useNavigation'
import {useOnePress} from '@/hooks/useOnePress'
import {useQueryErrorHandler} from '@/hooks/useQueryErrorHandler'
import {useStored} from '@/hooks/useStored'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
import {readProfile} from '@/localStorage/profile'
import {isUserAlreadyLoggedIn} from '@/localStorage/session'
import type {AnnouncementRecord, AnnouncementsContent} from '@/types/content'
import {eventName} from '@/utils/analyticsNames'
import {nativeUrlNavigation} from '@/utils/callToAction'
import {QueryKeys} from '@/utils/constants/queryKeys'
import {keepShape, readContent} from '@/utils/contentDocument'
import {GAManager} from '@/utils/GAManager'

type Id = AnnouncementRecord['id']

/** The second tap of a double tap would dismiss the next announcement, unread. */
const doubleTapTime = 500

const shape = {
  announcementData: [{id: 'id', title: 'text', description: 'text', ctaLabel: 'text', ctaURL: 'text'}],
} as const

/**
 * The response and the error go through the shared handler together, and its verdict is the
 * isError returned here, not the flag of the query itself.
 */
const useFetchAnnouncementsData = () => {
  const {data, error, isLoading} = useQuery({
    queryKey: [QueryKeys.AnnouncementData],
    // React Query treats undefined as a failed query, so a missing response is turned into null,
    // which it accepts as data.
    queryFn: async () => (await getAnnouncementContent()) ?? null,
    staleTime: 5000,
  })
  const {isError} = useQueryErrorHandler({data, error})
  return {rawData: data, isError, isLoading}
}

/** Each shopper has a separate list of dismissed announcements; guests share one. */
const getStorageKey = () =>
  `${StorageKeys.ANNOUNCEMENT_BANNER_IDS}${(isUserAlreadyLoggedIn() && readProfile()?.cid) || ''}`

/**
 * The fallback to an empty list lets callers filter and spread the result without a check, also
 * for a shopper who has dismissed nothing yet.
 */
const readDismissed = (key: string) => keepShape<Id[]>(LocalStorage.getItem(key), ['id']) ?? []

/**
 * Records without an id are dropped because dismissal works by id alone: such a record could not
 * be told apart in the stored list.
 */
const read = (document: unknown) =>
  readContent<AnnouncementsContent>(document, shape)?.announcementData?.filter(({id}) => id !== undefined) ??
  []

/**
 * Spreading an undefined or empty string adds no property, so an announcement without a label or
 * title is tracked without that parameter. Longer texts are cut: a title of 120 characters is sent
 * as its first 98.
 */
const eventOf = ({ctaLabel, title}: AnnouncementRecord) => ({
  ...(ctaLabel && {event_parameter16: ctaLabel.slice(0, 98)}),
  ...(title && {event_parameter17: title.slice(0, 98)}),
})

export const useKXAnnouncementBanner = () => {
  const navigation = useNavigation()
  const {rawData, isError, isLoading} = useFetchAnnouncementsData()
  const document = rawData?.data
  const [last, setLast] = useState(() => ({document, announcements: read(document)}))
  // Setting state during render makes React render again at once, and the comparison ends the loop
  // because the new document is now the stored one. A document that yields no announcements leaves
  // the previous ones in place: with three on show, an empty reply still leaves three.
  if (last.document !== document) {
    const arrived = read(document)
    setLast({document, announcements: arrived.length > 0 ? arrived : last.announcements})
  }
  const {announcements} = last
  const key = useStored(getStorageKey)
  const dismissed = useStored(() => readDismissed(key))
  const items = announcements.filter(({id}) => !dismissed.includes(id))

  // Forgets dismissed announcements that are no longer in the document, so that they show again if they return.
  useEffect(() => {
    // Before the content has arrived the list is empty, and filtering against it would erase all
    // the ids that the shopper has dismissed.
    if (announcements.length === 0) return
    // With 3 and 8 stored and only 8 and 9 in the document, 8 is saved and 3 is forgotten.
    const stillListed = readDismissed(key).filter(id => announcements.some(listed => listed.id === id))
    LocalStorage.saveItem(key, stillListed)
  }, [announcements, key])

  const {runOnce} = useOnePress()
  // The event is built from the first item while the id is stored as passed, so the caller must
  // pass the id of the first item.
  const removeTopAnnouncement = (id: Id) =>
    runOnce(async () => {
      GAManager.trackEvent(eventName.ANNOUNCEMENTS_DISMISS, {...eventOf(items[0]), metric2: '1'})
      LocalStorage.saveItem(key, [...readDismissed(key), id])
      // Keeps the function passed to runOnce pending for half a second after the id is saved, when
      // the next announcement may already be under the finger.
      await new Promise(resolve => setTimeout(resolve, doubleTapTime))
    })

  const onPressLink = (announcement: AnnouncementRecord) => {
    GAManager.trackEvent(eventName.ANNOUNCEMENTS_CLICK, {...eventOf(announcement), metric1: '1'})
    nativeUrlNavigation(announcement, navigation)
  }

  return {items, removeTopAnnouncement, isLoading, isError, onPressLink}
}

/*
 * Waits for a preferred store before listing its publications, inside a frame that covers the
 * loading time.
 */
import {useEffect} from 'react'
import {LoadingPlace} from '@/components/loader/LoadingPlace'
import {AdsAndBookListing} from '@/components/organisms/publications/AdsAndBookListing'
import {useAdsAndBooks} from '@/components/organisms/publications/useAdsAndBooks'
import {HD} from '@/components/tokens/scaling'
import {usePreferredStore} from '@/hooks/useStored'
import {StorageKeys} from '@/localStorage/constants'
import {LocalStorage} from '@/localStorage/kxStorage'
/** The publications of the shopper's store. */
export function AdsAndBooksHomeComponent() {
  const store = usePreferredStore()
  const {isLoading, publicationList, errorCode} = useAdsAndBooks()
  // The empty dependency list ties this removal to mounting, so a re-render or a change of store
  // does not repeat it.
  useEffect(() => LocalStorage.removeItem(StorageKeys.WEEKLY_ADS_UPDATED_COUPON), [])
  return (
    <LoadingPlace isLoading={isLoading} height={HD(344)}>
      {store && <AdsAndBookListing publicationData={publicationList} errorCode={errorCode} />}
    </LoadingPlace>
  )
}

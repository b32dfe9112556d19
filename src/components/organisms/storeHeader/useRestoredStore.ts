import {useOnFocus} from '@/hooks/useFocus'
import {usePreferredStore} from '@/hooks/useStored'
import {readPreferredStore} from '@/localStorage/profile'
import {useAppDispatch} from '@/slices/hooks'
import {savePreferredStore} from '@/slices/preferredStore'

/** The stored store, or null. Each focus copies it into the slice, because requests read it there. */
export const useRestoredStore = () => {
  const dispatch = useAppDispatch()
  useOnFocus(() => {
    const store = readPreferredStore()
    if (!store) return
    dispatch(
      savePreferredStore({
        currentSelectedStoreId: store.storeId,
        currentSelectedStoreNumber: store.storeNumber,
      }),
    )
  })
  return usePreferredStore()
}

import {useState} from 'react'
import {useOnFocus} from '@/hooks/useFocus'
import {useNavigation} from '@/hooks/useNavigation'
import RouteNames from '@/utils/routeNames'

/** Counts the visits to a list. The way to a product and back belongs to the same visit. */
export const useListVisit = () => {
  const navigation = useNavigation()
  const [visit, setVisit] = useState(1)
  useOnFocus(() => () => {
    const isProductAbove = navigation.getState()?.routes.at(-1)?.name === RouteNames.productDetail
    if (!isProductAbove) setVisit(last => last + 1)
  })
  return visit
}

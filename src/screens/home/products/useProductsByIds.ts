/*
 * Loads products by id from one of three store slices and keeps a copy for each block. The table
 * of sources pairs a request with the selectors of its slice. A call to load records the wanted
 * ids and sends; an answer is filtered down to those ids, and a replaced request waits until the
 * slice is idle and the screen focused, then goes through load again.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {useRequest} from '@/hooks/useRequest'
import {
  GET_BRANDED_BANNER_PRODUCT_LIST,
  GET_PRODUCT_LIST,
  GET_TIME_OF_DAY_PRODUCTS_ACTION,
} from '@/requests/actions'
import {useAppSelector} from '@/slices/hooks'
import type {StoreState} from '@/slices/reducers'
import {getDayPartProductsSelector} from '@/slices/selectors'
import type {ProductRecord} from '@/types/product'
import {recordsOf} from '../feed/blockFields'

type Source = {
  request: {type: string} & ((ids: string[]) => {type: string; payload: unknown})
  selectProducts: (state: StoreState) => ProductRecord[] | undefined
  selectIsLoading: (state: StoreState) => boolean
}

/**
 * Gives these creators the plain list signature that the third source already has. The type is
 * copied onto the wrapper because Source requires it there.
 */
const takingIds = (create: typeof GET_PRODUCT_LIST | typeof GET_TIME_OF_DAY_PRODUCTS_ACTION) =>
  Object.assign((ids: string[]) => create({ids}), {type: create.type})

/**
 * Using satisfies checks the entries but keeps their exact keys, which form the type of
 * sourceName.
 */
const sources = {
  productList: {
    request: takingIds(GET_PRODUCT_LIST),
    selectProducts: state => state.productListReducer.productsData?.products,
    selectIsLoading: state => state.productListReducer.isLoading,
  },
  dayPart: {
    request: takingIds(GET_TIME_OF_DAY_PRODUCTS_ACTION),
    selectProducts: state => getDayPartProductsSelector(state).productsData?.products,
    selectIsLoading: state => getDayPartProductsSelector(state).isLoading,
  },
  promoted: {
    request: GET_BRANDED_BANNER_PRODUCT_LIST,
    selectProducts: state => state.brandedProductListReducer.brandedProductListData,
    selectIsLoading: state => state.brandedProductListReducer.dataLoading,
  },
} satisfies Record<string, Source>

/** For an unknown id the server returns a record with a message. */
export const knownProducts = (products: unknown) =>
  recordsOf<ProductRecord>(products).filter(({id, message}) => id && !message)

/**
 * The products of one block. Blocks share a slice in which the latest request cancels the others, so a cancelled block
 * sends its request again once the slice is free. If a request fails, the old products stay.
 */
export const useProductsByIds = (sourceName: keyof typeof sources) => {
  const {request, selectProducts, selectIsLoading}: Source = sources[sourceName]
  const isFocused = useIsFocused()
  const [products, setProducts] = useState<ProductRecord[]>([])
  const [isWaiting, setIsWaiting] = useState(false)
  const [hasEnded, setHasEnded] = useState(false)
  // Turning true triggers the effect below. Since load clears isWaiting, this falls back to false
  // and can rise again if the repeated request is replaced too.
  const mayAskAgain = useAppSelector(state => isWaiting && isFocused && !selectIsLoading(state))
  // A ref, so that the answer handler and a repeated request read the latest ids.
  const wanted = useRef<string[]>([])

  const {send, isBusy} = useRequest(request, {
    select: selectProducts,
    evenWhenHidden: true,
    onReplaced: () => setIsWaiting(true),
    // A missing answer still sets hasEnded, so loading can end after a failure. The slice is
    // shared, so other ids are dropped: with 1 and 2 wanted, an answer of 2 and 3 leaves 2.
    onAnswer: answer => {
      setHasEnded(true)
      if (answer) setProducts(knownProducts(answer).filter(({id}) => wanted.current.includes(id)))
    },
  })

  const load = (ids: string[]) => {
    wanted.current = ids
    setIsWaiting(false)
    send(ids)
  }

  const askAgain = useEffectEvent(() => load(wanted.current))
  useEffect(() => {
    if (mayAskAgain) askAgain()
  }, [mayAskAgain])

  // Waiting counts as loading, because the block's own request is no longer busy once it has been
  // replaced.
  return {products, isLoading: isBusy || isWaiting, hasEnded, load}
}

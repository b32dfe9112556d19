import {useState} from 'react'
import {useStore} from 'react-redux'
import {getNewProducts} from '../../components/organisms/productList/listItems'
import {useRequest} from '../../hooks/useRequest'
import {GET_QUALIFYING_PRODUCTS} from '../../requests/actions'
import type {StoreState} from '../../slices/reducers'

/** A coupon's products: those that the screen below has loaded, and the batches that follow them. */
export const useQualifyingProducts = () => {
  const store = useStore<StoreState>()
  const [items, setItems] = useState(() => getNewProducts(store.getState().couponsReducer.qualifyingProducts))
  const [batches, setBatches] = useState(1)
  const [outcome, setOutcome] = useState<'failed' | 'empty'>()

  const {send, isBusy} = useRequest(GET_QUALIFYING_PRODUCTS, {
    select: state => state.couponsReducer,
    onAnswer: ({qualifyingProducts, qualifyingProductsError}) => {
      if (Object.keys(qualifyingProductsError).length > 0) return setOutcome('failed')
      setOutcome(qualifyingProducts.length === 0 ? 'empty' : undefined)
      setBatches(batches + 1)
      setItems([...items, ...getNewProducts(qualifyingProducts, items)])
    },
  })

  return {
    items,
    paging: {
      count: items.length,
      pageCount: items.length,
      showQualifyingProducts: true,
      isLastBatchEmpty: outcome === 'empty',
      hasFailed: outcome === 'failed',
      isLoading: isBusy,
      handleLoadMore: () => send({offset: batches + 1}),
    },
  }
}

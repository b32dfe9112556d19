import {useEffect} from 'react'
import {isKXApp} from '../../config/brand'
import {GET_WHATS_NEW_DATA} from '../../requests/actions'
import {useAppDispatch} from '../../slices/hooks'
import type {ScreenProps} from '../../types/routes'
import {PlainPage} from './PlainScreen'

/** Loads what the what's-new stories show. Remove with the home's own screen, which does it too. */
export function PlainHomeScreen({navigation}: ScreenProps<'Home'>) {
  const dispatch = useAppDispatch()
  useEffect(() => {
    if (isKXApp()) dispatch(GET_WHATS_NEW_DATA())
  }, [dispatch])
  return <PlainPage navigation={navigation} title="Home" />
}

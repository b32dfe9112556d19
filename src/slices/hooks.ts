/*
 * Types the react-redux hooks once, so callers needn't annotate state or dispatch.
 */
import type {Dispatch} from '@reduxjs/toolkit'
import {useDispatch, useSelector} from 'react-redux'
import type {StoreState} from './reducers'

export const useAppSelector = useSelector.withTypes<StoreState>()
export const useAppDispatch = useDispatch.withTypes<Dispatch>()

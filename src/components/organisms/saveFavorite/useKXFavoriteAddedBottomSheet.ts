/*
 * Decides when the sheet opens, collapses and closes by watching the favorites slice for flags
 * that turn true. The local `sheet` holds the snap point and whether a timer runs; undefined means
 * closed. A successful change opens it collapsed and timed, while moving it to another snap point
 * stops the timer. The list drawer hides the sheet and may bring it back afterwards.
 */
import {useEffect, useState} from 'react'
import {useIsFocused, useOnFocus} from '@/hooks/useFocus'
import {getLocalizedString} from '@/localization/localization'
import {LIST_UPDATE_TYPE, showBottomFavoriteListOnCreateAction} from '@/slices/favorite'
import {useAppDispatch, useAppSelector} from '@/slices/hooks'
import type {StoreState} from '@/slices/reducers'
import {favoriteProductSelector} from '@/slices/selectors'
import {toastMessageDurationMs} from '@/utils/constants/display'
import {useOnRise} from './useOnRise'

/**
 * The values are used as the snap point index, so their order counts.
 */
export enum BOTTOM_SHEET_POSITIONS {
  COLLAPSED,
  FULL,
}

/**
 * A full list is checked first, because it must win over the success title of the same answer.
 */
const getSheetTitle = (favorite: StoreState['favoriteReducer']) => {
  if (favorite.addItemErrorLists?.length) return getLocalizedString('shoppingList.oopsListFull')
  switch (favorite.listUpdateType) {
    case LIST_UPDATE_TYPE.ADD:
      return `${getLocalizedString('shoppingList.savedTo')} ${favorite.addedToLists?.[0]?.listName ?? ''}`
    case LIST_UPDATE_TYPE.REMOVE:
      return `${getLocalizedString('shoppingList.removedFrom')} ${favorite.removedFromLists?.[0]?.listName ?? ''}`
    case LIST_UPDATE_TYPE.CHANGE:
      return getLocalizedString('shoppingList.changesSavedToYourLists')
    default:
      return ''
  }
}

/** Whether the "Saved to" sheet is open, and at which snap point. It only opens on the focused screen. */
export const useKXFavoriteAddedBottomSheet = () => {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const favorite = useAppSelector(favoriteProductSelector)
  const {showListManipulationDrawer: isDrawerOpen, showBottomFavoriteListOnCreate: comesBack} = favorite
  // Each new object restarts the timer.
  const [sheet, setSheet] = useState<{index: number; isTimed: boolean}>()
  const collapsed = BOTTOM_SHEET_POSITIONS.COLLAPSED

  const closeList = () => {
    setSheet(undefined)
    dispatch(showBottomFavoriteListOnCreateAction(false))
  }
  // A closed sheet stays closed, and snapping to the current index returns the same object, so the
  // timer isn't restarted.
  const snapTo = (index: number) =>
    setSheet(shown => (shown && shown.index !== index ? {index, isTimed: false} : shown))

  useOnRise(!favorite.favoriteProductLoading, () => snapTo(collapsed))
  useOnRise(favorite.favoriteProductSuccess, () => {
    if (isFocused) setSheet({index: collapsed, isTimed: true})
  })
  // Keeps the sheet beneath the drawer only if it was asked to come back; otherwise the drawer
  // replaces it for good.
  useOnRise(isDrawerOpen, () =>
    setSheet(shown => (shown && comesBack ? {index: collapsed, isTimed: false} : undefined)),
  )
  useOnRise(favorite.createFavoriteListSuccess, () =>
    setSheet(shown => shown && {index: collapsed, isTimed: true}),
  )
  useOnRise(!isDrawerOpen, () => {
    if (sheet) dispatch(showBottomFavoriteListOnCreateAction(false))
  })
  // The inner function is the cleanup, so the sheet closes when the screen loses focus.
  useOnFocus(() => () => closeList())

  useEffect(() => {
    if (!sheet?.isTimed) return
    const timer = setTimeout(() => setSheet(undefined), toastMessageDurationMs)
    return () => clearTimeout(timer)
  }, [sheet])

  return {
    visible: sheet !== undefined && !isDrawerOpen,
    index: sheet?.index ?? collapsed,
    /** The last change failed, or one of its lists is full. */
    hasFailed:
      Boolean(favorite.addItemErrorLists?.length) ||
      !(favorite.favoriteProductSuccess || favorite.favoriteProductLoading),
    sheetTitle: getSheetTitle(favorite),
    snapTo,
    expandList: () => snapTo(BOTTOM_SHEET_POSITIONS.FULL),
    closeList,
  }
}

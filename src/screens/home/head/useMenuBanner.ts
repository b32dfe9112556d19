/*
 * Loads the items of a named menu and reports when the first attempt is over. The state starts
 * from what the slice holds at mount; after that, only a successful answer to a request replaces
 * it. Requests go out when the screen gains focus, when a refresh starts and when the name changes
 * during either.
 */
import {useEffect, useEffectEvent, useState} from 'react'
import {useIsFocused} from '@/hooks/useFocus'
import {useRequest} from '@/hooks/useRequest'
import {GET_MENU_CONTENT_API} from '@/requests/actions'
import {useAppSelector} from '@/slices/hooks'
import type {MenuContent, MenuItem} from '@/types/content'
import {readContent} from '@/utils/contentDocument'
import {recordsOf} from '../feed/blockFields'

const readItems = (document: unknown) => recordsOf<MenuItem>(readContent<MenuContent>(document)?.menuItems)

/** The items of a menu. Until the response arrives, those in the slice are shown. */
export const useMenuBanner = ({menuName, refreshing}: {menuName?: string; refreshing?: boolean}) => {
  const isFocused = useIsFocused()
  const held = useAppSelector(state => state.menuReducer.menuContentData)
  const [menuData, setMenuData] = useState(() => readItems(held))
  // Without a name no request is sent, so loading counts as ended from the start. Nothing sets
  // this back to false, so later reloads don't show in it.
  const [hasEnded, setHasEnded] = useState(!menuName)

  const {send} = useRequest(GET_MENU_CONTENT_API, {
    select: state => state.menuReducer,
    onReplaced: () => setHasEnded(true),
    onAnswer: ({menuContentSuccess, menuContentData}) => {
      setHasEnded(true)
      // A failed answer ends the loading but leaves the items that are already shown.
      if (menuContentSuccess) setMenuData(readItems(menuContentData))
    },
  })

  // As an effect event it uses the latest send without being a dependency, so a new send function
  // alone never triggers a request.
  const getMenuList = useEffectEvent((name?: string) => {
    if (name) send({menuName: name})
  })
  useEffect(() => {
    if (isFocused) getMenuList(menuName)
  }, [isFocused, menuName])
  useEffect(() => {
    if (refreshing) getMenuList(menuName)
  }, [refreshing, menuName])

  return {menuData, hasEnded}
}

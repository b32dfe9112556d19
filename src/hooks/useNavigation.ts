import {useNavigation as useUntypedNavigation} from '@react-navigation/native'
import type {Navigation} from '../types/routes'

/** The navigation of the screen around the caller; it knows every route and its parameters. */
export const useNavigation = () => useUntypedNavigation<Navigation>()

import {useNavigation as useUntypedNavigation} from '@react-navigation/native'
import type {Navigation} from '@/types/routes'

/** The navigation object of the caller's screen, typed with every route and its parameters. */
export const useNavigation = () => useUntypedNavigation<Navigation>()

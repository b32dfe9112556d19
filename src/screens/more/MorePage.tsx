import {useScrollToTop} from '@react-navigation/native'
import {type ReactNode, useRef} from 'react'
import {ScrollView} from 'react-native'

/** Pressing the active tab again scrolls the page to the top. */
export function MorePage({children}: {children: ReactNode}) {
  const page = useRef<ScrollView>(null)
  useScrollToTop(page)
  return (
    <ScrollView ref={page} showsVerticalScrollIndicator={false}>
      {children}
    </ScrollView>
  )
}

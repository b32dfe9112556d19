import {useScrollToTop} from '@react-navigation/native'
import {type ReactNode, useRef} from 'react'
import {ScrollView} from 'react-native'

/** A second tap on the tab scrolls it to the top. */
export function MorePage({children}: {children: ReactNode}) {
  const page = useRef<ScrollView>(null)
  useScrollToTop(page)
  return (
    <ScrollView ref={page} showsVerticalScrollIndicator={false}>
      {children}
    </ScrollView>
  )
}

import {useState} from 'react'
import {useAppSelector} from '@/slices/hooks'
import type {DeliveryPartnerContent} from '@/types/content'
import {readContent} from '@/utils/contentDocument'

const read = (text: unknown) =>
  readContent<DeliveryPartnerContent>(text, {
    header: 'text',
    description: 'text',
    textColor: 'text',
    backgroundColor: 'text',
    borderColor: 'text',
    logoImage: 'text',
    mainImage: 'text',
    ctaType: 'text',
    ctaURL: 'text',
  })

/** The delivery partner's content. If it is removed or can't be parsed, the previous content stays. */
export const useInstaCartComponent = () => {
  const text = useAppSelector(state => state.instaCartReducer.instaCartContentData)
  const [last, setLast] = useState(() => ({text, data: read(text)}))
  if (last.text !== text) setLast({text, data: read(text) ?? last.data})
  return {data: last.data}
}

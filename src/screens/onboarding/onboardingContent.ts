import type {OnboardingContent, WelcomePageContent} from '@/types/content'
import {readContent} from '@/utils/contentDocument'

const page = {title: 'text', description: 'text', imageURL: 'text', imageTitle: 'text'} as const

/** The onboarding pages with a text or a picture; undefined if there are none. */
export const readOnboardingPages = (data: unknown) => {
  const pages = readContent<OnboardingContent>(data, {components: [page]})?.components?.filter(
    ({title, description, imageURL}) => title || description || imageURL,
  )
  return pages?.length ? pages : undefined
}

export const readWelcomePage = (data: unknown) => {
  const content = readContent<WelcomePageContent>(data, {...page, buttonTitle: 'text'})
  return content?.title ? content : undefined
}

import type {OnboardingContent, WelcomePageContent} from '@/types/content'
import {readContent} from '@/utils/contentDocument'

const page = {title: 'text', description: 'text', imageURL: 'text', imageTitle: 'text'} as const

/** The pages of the first run that have something to show; nothing where there are none. */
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

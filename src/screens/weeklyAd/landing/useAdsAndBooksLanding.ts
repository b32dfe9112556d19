import {useState} from 'react'
import type {AdPageRecord, PublicationRecord} from '@/types/weeklyAd'

export type AdCategories = NonNullable<PublicationRecord['categories']>

/** Keeps the marked category and the page in view in step. Both are held by name, so they outlast a newer answer. */
export const useAdsAndBooksLanding = (categories: AdCategories) => {
  const [chosenPage, setChosenPage] = useState<AdPageRecord>()
  /** A category without pages is marked while the last page stays. */
  const [emptyCategory, setEmptyCategory] = useState<string>()
  const [flippedToCategory, setFlippedToCategory] = useState<string>()

  const pages = categories.flatMap(({name, pages = []}) => pages.map(page => ({...page, categoryName: name})))
  const chosenIndex = pages.findIndex(
    page => page.categoryName === chosenPage?.categoryName && page.pageNo === chosenPage?.pageNo,
  )
  const selectedPageIndex = Math.max(0, chosenIndex)
  const selectedCategory = emptyCategory ?? pages[selectedPageIndex]?.categoryName

  const enter = (name?: string) => {
    const firstPage = pages.find(page => page.categoryName === name)
    setEmptyCategory(firstPage ? undefined : name)
    if (firstPage) setChosenPage(firstPage)
  }

  const selectCategory = (name?: string) => {
    if (name === selectedCategory) return
    setFlippedToCategory(undefined)
    enter(name)
  }

  // A flip into another category lands on its first page, from behind too.
  const flipTo = (index: number) => {
    const page = pages[index]
    if (!page || index === selectedPageIndex) return
    if (page.categoryName === selectedCategory) {
      setChosenPage(page)
      return
    }
    setFlippedToCategory(page.categoryName)
    enter(page.categoryName)
  }

  return {
    pages,
    selectedPageIndex,
    selectedCategory,
    /** The chip to scroll to; -1 after a tap, which leaves the row where the shopper has put it. */
    selectedCategoryIndex: categories.findIndex(({name}) => name === flippedToCategory),
    selectCategory,
    flipTo,
  }
}

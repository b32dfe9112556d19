import {useState} from 'react'
import type {AdPageRecord, PublicationRecord} from '@/types/weeklyAd'

export type AdCategories = NonNullable<PublicationRecord['categories']>

/** Keeps the selected category and page in sync. Both are stored by name, so that they survive a new response. */
export const useAdsAndBooksLanding = (categories: AdCategories) => {
  const [chosenPage, setChosenPage] = useState<AdPageRecord>()
  /** A selected category without pages. The last page stays visible. */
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

  // Turning to a page of another category opens that category's first page, even when turning back.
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
    /** The chip to scroll to; -1 after a press on a chip, so that the row doesn't move. */
    selectedCategoryIndex: categories.findIndex(({name}) => name === flippedToCategory),
    selectCategory,
    flipTo,
  }
}

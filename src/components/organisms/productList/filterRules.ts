import type {SelectedFilterMap} from '@/slices/productFilter'
import type {AvailableFilterRecord, RefinementRecord, SearchPlpPayload} from '@/types/product'

const isSelected = (option: RefinementRecord) => option.selected

/** A group whose first option has children, even none, is a tree. */
export const isHierarchical = (options: RefinementRecord[]) => Boolean(options[0]?.childRefinements)

const chosenOf = (options: RefinementRecord[]) => {
  if (!isHierarchical(options)) return options.filter(isSelected)
  const children = options[0].childRefinements?.filter(isSelected) ?? []
  return children.length > 0 ? children : options
}

/** The chosen options by group. A tree always counts as chosen. */
export const getSelectedFilters = (groups: AvailableFilterRecord[]): SelectedFilterMap =>
  Object.fromEntries(
    groups
      .map(({refinementName, refinements}) => [refinementName, chosenOf(refinements ?? [])] as const)
      .filter(([, chosen]) => chosen.length > 0),
  )

/** How a group looks between a tap on one of its options and the answer. */
export const toggleOption = (options: RefinementRecord[], tapped: RefinementRecord) => {
  const toggle = (option: RefinementRecord): RefinementRecord => {
    if (option.label === tapped.label) return {...option, selected: !option.selected}
    return option.multiSelect ? option : {...option, selected: false}
  }
  return options.map(option =>
    option.childRefinements
      ? {...option, selected: true, childRefinements: option.childRefinements.map(toggle)}
      : toggle(option),
  )
}

/** What an option's address searches for; nothing when it has no query. */
export const readFilterUrl = (url?: string): Pick<SearchPlpPayload, 'dimension' | 'keyword'> | undefined => {
  const query = url?.match(/\?([^#]*)/)?.[1]
  if (!query) return undefined
  const fields = new URLSearchParams(query)
  const keyword = fields.get('keyword')
  // A "+" joins dimensions, and reads as a blank in a query.
  return {dimension: (fields.get('dimension') ?? '').replaceAll(' ', '+'), ...(keyword && {keyword})}
}

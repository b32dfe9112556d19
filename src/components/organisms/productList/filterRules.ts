import type {SelectedFilterMap} from '@/slices/productFilter'
import type {AvailableFilterRecord, RefinementRecord, SearchPlpPayload} from '@/types/product'

const isSelected = (option: RefinementRecord) => option.selected

/** A group is a tree if its first option has an array of children, even an empty one. */
export const isHierarchical = (options: RefinementRecord[]) => Boolean(options[0]?.childRefinements)

const chosenOf = (options: RefinementRecord[]) => {
  if (!isHierarchical(options)) return options.filter(isSelected)
  const children = options[0].childRefinements?.filter(isSelected) ?? []
  return children.length > 0 ? children : options
}

/** The selected options by group. A tree always counts as selected. */
export const getSelectedFilters = (groups: AvailableFilterRecord[]): SelectedFilterMap =>
  Object.fromEntries(
    groups
      .map(({refinementName, refinements}) => [refinementName, chosenOf(refinements ?? [])] as const)
      .filter(([, chosen]) => chosen.length > 0),
  )

/** A group's options after a tap on one of them, shown until the response arrives. */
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

/** The search parameters in an option's URL. Undefined if it has no query. */
export const readFilterUrl = (url?: string): Pick<SearchPlpPayload, 'dimension' | 'keyword'> | undefined => {
  const query = url?.match(/\?([^#]*)/)?.[1]
  if (!query) return undefined
  const fields = new URLSearchParams(query)
  const keyword = fields.get('keyword')
  // Dimensions are joined by "+", which `URLSearchParams` decodes as a space.
  return {dimension: (fields.get('dimension') ?? '').replaceAll(' ', '+'), ...(keyword && {keyword})}
}

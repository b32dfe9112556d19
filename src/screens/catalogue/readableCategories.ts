/** What of a service's list of categories can be shown and opened. */
export const readableCategories = <Category extends {id?: string}>(categories?: Category[]) =>
  Array.isArray(categories) ? categories.filter(category => category?.id) : []

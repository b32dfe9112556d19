/** Properties for a view that stays mounted out of sight: a browser's keyboard would still reach its controls. */
export const inertWhen = (isHidden: boolean): object => ({inert: isHidden || undefined})

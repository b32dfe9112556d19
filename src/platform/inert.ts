/** Props for a hidden view that stays mounted. Otherwise the browser's Tab key would still reach its controls. */
export const inertWhen = (isHidden: boolean): object => ({inert: isHidden || undefined})

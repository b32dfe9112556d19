import {useWindowDimensions} from 'react-native'

/** A `Text` grows no further than this, unless it sets its own limit. */
export const mostGrowth = 1.3

/** How much larger than designed the device's text size makes a `Text`. */
export const useTextGrowth = () => Math.min(useWindowDimensions().fontScale, mostGrowth)

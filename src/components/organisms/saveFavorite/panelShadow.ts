import {Core, readColor} from '../../tokens/colors'

/** Lifts a panel at the bottom edge off the page: black at an opacity of 0.2. */
export const panelShadow = {boxShadow: `0px -2px 8px ${readColor(Core.black)}33`}

import {PDP_SLOT_ID} from '@/components/organisms/couponClip/pdpSlotIds'

/** The ids of the page's sections, from top to bottom. */
export const sectionIds = Object.values(PDP_SLOT_ID)

export type SectionId = (typeof sectionIds)[number]

/** -1 for an unknown id. */
export const indexOfSection = (id?: string) => sectionIds.indexOf(id as SectionId)

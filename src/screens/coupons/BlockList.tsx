import type {ReactElement} from 'react'
import {RecycledList, type RecycledListProps} from '@/components/lists/RecycledList'
import {CouponRowView} from '@/components/organisms/couponTiles/CouponRowView'
import type {CouponRow} from '@/components/organisms/couponTiles/couponRows'

/** A row of a page. The list recycles a row's view only for rows of the same `kind`. */
export type Block = {id: string; kind: string; content: ReactElement}

export const block = (id: string, content: ReactElement): Block => ({id, kind: id, content})

export const couponBlock = (row: CouponRow, couponListType?: string, label?: string): Block => ({
  id: row.id,
  kind: row.kind,
  content: <CouponRowView row={row} couponListType={couponListType} label={label} />,
})

const pinned = [0]

type BlockListProps = Omit<RecycledListProps<Block>, 'renderItem'>

/** A page of coupons and other blocks. The first block is sticky, and is therefore mounted twice. */
export const BlockList = (props: BlockListProps) => (
  <RecycledList
    showsVerticalScrollIndicator={false}
    stickyHeaderIndices={pinned}
    getItemType={({kind}) => kind}
    renderItem={({item}) => item.content}
    {...props}
  />
)

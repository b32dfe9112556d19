/*
 * Maps category rows to pressable lines and returns them as an array without a wrapper, so the
 * caller's layout applies; an empty list renders nothing.
 */
import {Fragment} from 'react'
import KXRowView from '@/components/layout/KXRowView'
import {ListSeparator} from '@/components/organisms/productList/ListSeparator'
import {isAppZV} from '@/config/brand'
import type {CategoryRow} from '@/types/routes'

/**
 * hasImages permits pictures, but a row without an image of its own still shows none.
 */
type CategoryRowsProps = {rows: CategoryRow[]; hasImages: boolean; onPress: (row: CategoryRow) => void}

/** Kovex has a divider below each row, Zolvane a line between rows. */
export const CategoryRows = ({rows, hasImages, onPress}: CategoryRowsProps) =>
  rows.map((row, index) => (
    <Fragment key={`${row.id}:${row.name}`}>
      {isAppZV() && index > 0 && <ListSeparator />}
      <KXRowView
        title={row.name}
        imageURL={row.image}
        showLeftImage={hasImages && Boolean(row.image)}
        showRightIcon
        showDivider={!isAppZV()}
        onPress={() => onPress(row)}
      />
    </Fragment>
  ))

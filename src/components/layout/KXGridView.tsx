import {FlatList, type FlatListProps} from 'react-native'
import {getListKeys} from '../lists/listKeys'

type KXGridViewProps<Item> = Omit<FlatListProps<Item>, 'numColumns'> & {columns: number}

/** A short grid of tiles, keyed by id. Other props are passed on to the FlatList. */
export default function KXGridView<Item>({columns, ...rest}: KXGridViewProps<Item>) {
  const keys = getListKeys(rest.data ?? [])
  return <FlatList key={columns} numColumns={columns} keyExtractor={(_, index) => keys[index]} {...rest} />
}

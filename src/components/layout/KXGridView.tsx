import {FlatList, type FlatListProps} from 'react-native'
import {getListKeys} from '../lists/listKeys'

type KXGridViewProps<Item> = Omit<FlatListProps<Item>, 'numColumns'> & {columns: number}

/** A short list of tiles side by side, keyed by id; everything else that a list takes reaches it. */
export default function KXGridView<Item>({columns, ...rest}: KXGridViewProps<Item>) {
  const keys = getListKeys(rest.data ?? [])
  return <FlatList key={columns} numColumns={columns} keyExtractor={(_, index) => keys[index]} {...rest} />
}

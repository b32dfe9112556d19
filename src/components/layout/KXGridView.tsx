import {FlatList, type FlatListProps} from 'react-native'

type KXGridViewProps<Item> = Omit<FlatListProps<Item>, 'numColumns'> & {columns: number}

/** A list of tiles side by side; everything else that a list takes reaches it. */
export default function KXGridView<Item>({columns, ...rest}: KXGridViewProps<Item>) {
  return <FlatList key={columns} numColumns={columns} keyExtractor={getKey} {...rest} />
}

// All records have the same text form.
const getKey = (item: unknown, index: number) => String(typeof item === 'object' ? index : item)

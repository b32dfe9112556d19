/*
 * Shows the app's larger building blocks in the gallery: sheets, a recycled grid, rows that swipe
 * away, an empty page and some shared widgets. `Blocks` lays out the sections. Where a block
 * changes with use, a small component holds its state, such as the open sheet, the number of tiles
 * or the rows that are left. The data is made up here and kept in memory, so a reload brings it
 * all back, and handlers that need no effect get `none`.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Icons} from '@/assets/icons/Icons'
import KXButton from '@/components/buttons/KXButton'
import {EmptyPage} from '@/components/layout/EmptyPage'
import KXRowView from '@/components/layout/KXRowView'
import {RecycledList} from '@/components/lists/RecycledList'
import {SwipeToDeleteRow} from '@/components/lists/SwipeToDeleteRow'
import {KXTwoTopTabs} from '@/components/organisms/KXTwoTopTabs'
import {SuccessBanner} from '@/components/organisms/SuccessBanner'
import {SectionContainer} from '@/components/organisms/settingsRows/SectionContainer'
import {BottomSheet} from '@/components/sheet/BottomSheet'
import {Text, TextInput} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {showAlert} from '@/platform/alert'
import {Opener, Section, State} from '../Section'

const none = () => undefined
/**
 * IDs start at 1: `numbered(3)` gives 1, 2 and 3. A larger count keeps the earlier IDs, so the
 * grid can grow without changing the tiles it has.
 */
const numbered = (count: number) => Array.from({length: count}, (_, index) => ({id: index + 1}))

const Button = ({title, onPress}: {title: string; onPress: () => void}) => (
  <KXButton type="emphasisSubtle" size="medium" title={title} onPress={onPress} />
)

/**
 * The long sheet can leave `visible` on, because `Opener` mounts it just while it is open. Its
 * `onClose` and its "Show Results" button both call `close`, which takes it out of the tree.
 */
export const Blocks = () => (
  <>
    <Section title="BottomSheet">
      <Sheets />
      <Opener name="long sheet">
        {close => (
          <BottomSheet
            visible
            onClose={close}
            title="Filter"
            height="90%"
            headerAction={<Text onPress={none}>Reset</Text>}
            footer={<KXButton type="emphasisBold" size="medium" title="Show Results" onPress={close} />}
          >
            {numbered(30).map(({id}) => (
              <KXRowView key={id} title={`Brand ${id}`} showDivider onPress={none} />
            ))}
          </BottomSheet>
        )}
      </Opener>
    </Section>
    <Section title="RecycledList">
      <State name="grid with whole rows, refresh and more" isWide>
        <Grid />
      </State>
    </Section>
    <Section title="SwipeToDeleteRow">
      <State name="swipe to the left" isWide>
        <SwipeRows />
      </State>
    </Section>
    <Section title="EmptyPage">
      <EmptyPage
        drawing={<Icons.LargeSearch width={WD(96)} height={WD(96)} />}
        title="Nothing here yet"
        description="Products that you save show up on this page."
        action={{title: 'Start Shopping', onPress: none}}
      />
    </Section>
    <Section title="Shared widgets">
      <SuccessBanner title="Your list has been created." />
      <KXTwoTopTabs tab1Title="Product Description" tab2Title="Specifications" selectedTab={none} />
      <Settings />
    </Section>
  </>
)

function Sheets() {
  // One value decides about all three sheets. With 'first' the new list is open alone, with
  // 'above' it stays open under a second sheet, and with 'next' it gives way to another. Undefined
  // means that none is open.
  const [shown, setShown] = useState<'first' | 'above' | 'next'>()
  // Closes whatever is open. The upper sheet doesn't use it, since it would take the one beneath
  // down as well; it goes back to 'first' instead.
  const close = () => setShown(undefined)
  // The field keeps its text by itself, not in this state. It survives the sheet above because the
  // new list stays visible during 'above' and holds that sheet as a child. Going to 'next' hides
  // the new list and shows the other in the same update, so the sheets themselves must manage the
  // change.
  return (
    <State name="fitted, above another, after another">
      <Button title="Name a list" onPress={() => setShown('first')} />
      <BottomSheet
        visible={shown === 'first' || shown === 'above'}
        onClose={close}
        title="New List"
        contentStyle={styles.sheet}
      >
        <TextInput accessibilityLabel="List name" placeholder="List name" style={styles.field} />
        <Button title="Sheet above" onPress={() => setShown('above')} />
        <Button title="Next sheet" onPress={() => setShown('next')} />
        <Button
          title="Alert above"
          onPress={() => showAlert({title: 'Saved', message: 'The list is saved.'})}
        />
        <BottomSheet
          visible={shown === 'above'}
          onClose={() => setShown('first')}
          title="Above"
          contentStyle={styles.sheet}
        >
          <Text style={KXStyle.preset07}>The sheet beneath keeps what was typed.</Text>
        </BottomSheet>
      </BottomSheet>
      <BottomSheet visible={shown === 'next'} onClose={close} title="Next" contentStyle={styles.sheet}>
        <Text style={KXStyle.preset07}>It came when the other had gone.</Text>
      </BottomSheet>
    </State>
  )
}

/**
 * IDs 5, 10, 15 and so on take a whole row. Between them lie four tiles, which fill two rows of
 * two columns. With an ad at each fourth ID, three tiles would come before it and one would stand
 * alone.
 */
const isAd = ({id}: {id: number}) => id % 5 === 0

function Grid() {
  // Grows by 20 whenever the list asks for more: 20, 40 and so on up to 200, which it reaches
  // after nine calls. `Math.min` holds it there.
  const [count, setCount] = useState(20)
  const [refreshing, setRefreshing] = useState(false)
  // Fetches nothing: the list shows as refreshing for one second and its data stays the same.
  const refresh = () => {
    setRefreshing(true)
    setTimeout(() => setRefreshing(false), 1000)
  }
  // The grid sits inside the page's own ScrollView, so it needs the fixed height of `styles.list`
  // to scroll by itself and to have an end at which to load more.
  return (
    <View style={styles.list}>
      <RecycledList
        data={numbered(count)}
        columns={2}
        isFullWidth={isAd}
        refreshing={refreshing}
        onRefresh={refresh}
        onLoadMore={() => setCount(Math.min(count + 20, 200))}
        renderItem={({item}) => (
          <View style={styles.tile}>
            <Text onPress={none}>{`${isAd(item) ? 'Ad' : 'Tile'} ${item.id}`}</Text>
          </View>
        )}
        testID="Blocks:Grid"
      />
    </View>
  )
}

function SwipeRows() {
  // Each name serves as key, ID and title, so the names must differ. Deleting one of two equal
  // names would remove both. Deleting "Dish Soap" leaves "Paper Towels" and "Batteries".
  const [names, setNames] = useState(['Paper Towels', 'Dish Soap', 'Batteries'])
  return (
    <View>
      {names.map(name => (
        <SwipeToDeleteRow
          key={name}
          id={name}
          deleteLabel={`Delete ${name}`}
          onDelete={() => setNames(names.filter(other => other !== name))}
        >
          <KXRowView title={name} showDivider onPress={() => showAlert({title: name, message: 'Opened'})} />
        </SwipeToDeleteRow>
      ))}
    </View>
  )
}

function Settings() {
  // Belongs to the first row alone, the one that can be switched. The others show fixed variants
  // of the row and keep no value.
  const [isOn, setIsOn] = useState(true)
  return (
    <View>
      <SectionContainer
        title="Face ID"
        description="Quickly and securely access your account"
        value={isOn}
        onValueChange={setIsOn}
      />
      <SectionContainer title="Order Updates" onValueChange={none} isSwitchDisabled />
      <SectionContainer title="Email Updates" description="Choose what we send you" isEmailLink />
      <SectionContainer title="App Permissions" rightIcon />
    </View>
  )
}

const styles = StyleSheet.create({
  sheet: {gap: HD(12), padding: WD(20)},
  field: {...KXStyle.preset07, padding: WD(12), borderWidth: 1, borderColor: readColor(Core.Neutral.n60)},
  list: {height: HD(300)},
  tile: {
    height: HD(72),
    margin: WD(4),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: readColor(Core.Primary.p10),
  },
})

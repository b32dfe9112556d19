/*
 * Shows the building blocks of a page: grid, row, divider and collapsible text. The data is
 * constant and lies in the module, and presses lead to a function that does nothing, so each
 * sample keeps its look except for what the component changes itself. Rows appear from the
 * plainest form to one with a drawing made by the caller.
 */
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Collapsible} from '@/components/layout/Collapsible'
import KXGridView from '@/components/layout/KXGridView'
import KXRowView from '@/components/layout/KXRowView'
import {ViewDivider} from '@/components/layout/ViewDivider'
import {Text} from '@/components/text/Text'
import {Core, readColor} from '@/components/tokens/colors'
import {HD, WD} from '@/components/tokens/scaling'
import {KXStyle} from '@/components/tokens/textPresets'
import {Section, State} from '../Section'

/**
 * A picture that needs no server. The drawing must be encoded, because a bare # would start the
 * fragment of the address and cut the drawing off at its first colour. Encoded, #ffdfcc becomes
 * %23ffdfcc.
 */
const picture = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 70 70"><path fill="#ffdfcc" d="M0 0h70v70H0z"/><circle cx="35" cy="35" r="16" fill="#f55a00"/></svg>',
)}`

/**
 * Six entries in four columns make one full row and a second one with two tiles, which shows how
 * an incomplete row is laid out. The names also serve as the tile texts.
 */
const categories = ['Household', 'Food', 'Beauty', 'Pets', 'Toys', 'Garden']

/**
 * Used by the closed and the open sample, so that they differ only in isOpenOnStart.
 */
const terms =
  'One coupon per purchase. Not to be combined with another coupon for the same item. The shopper pays the tax.'

/**
 * Gives the rows a press handler without an effect.
 */
const none = () => undefined

/**
 * The grid has its own scrolling switched off, as it stands among other samples. One row asks for
 * a left image but passes no imageURL, to show what stands in the place of a picture. The row with
 * a heading passes renderLocalAssetsImage instead and so draws its left side itself.
 */
export const Layout = () => (
  <>
    <Section title="KXGridView">
      <State name="four columns">
        <KXGridView
          data={categories}
          columns={4}
          scrollEnabled={false}
          renderItem={({item}) => (
            <View style={styles.tile}>
              <View style={styles.circle} />
              <Text style={KXStyle.preset09}>{item}</Text>
            </View>
          )}
        />
      </State>
    </Section>
    <Section title="KXRowView">
      <State name="title, caret and divider" isWide>
        <KXRowView title="Household" showRightIcon showDivider onPress={none} />
        <KXRowView
          title="Paper Towels, Tissues and Everything Else for the Kitchen"
          showRightIcon
          onPress={none}
        />
      </State>
      <State name="picture" isWide>
        <KXRowView
          title="Food & Beverage"
          showLeftImage
          imageURL={picture}
          showRightIcon
          showDivider
          onPress={none}
        />
        <KXRowView title="No picture yet" showLeftImage showRightIcon onPress={none} />
      </State>
      <State name="drawing and heading" isWide>
        <KXRowView
          isExploreAddView
          showLeftImage
          renderLocalAssetsImage={() => (
            <View style={styles.drawing}>
              <Glyphs.ZVSearchIcon size={32} color={readColor(Core.Primary.p60)} />
            </View>
          )}
          titleHeader="Explore via Ads & Books"
          title="Based on your store"
          showRightIcon
          onPress={none}
        />
      </State>
      <State name="subtitle" isWide>
        <KXRowView title="Items In Order (3)" showSubTitle subTitleText="Ready for pickup" onPress={none} />
      </State>
    </Section>
    <Section title="ViewDivider">
      <State name="band and line" isWide>
        <ViewDivider />
        <ViewDivider style={styles.line} />
      </State>
    </Section>
    <Section title="Collapsible">
      <State name="closed" isWide>
        <Collapsible linkText="Terms & Conditions" contentText={terms} />
      </State>
      <State name="open" isWide>
        <Collapsible linkText="Terms & Conditions" contentText={terms} isOpenOnStart />
      </State>
    </Section>
  </>
)

/**
 * The tile width of 25% belongs to the four columns of the grid, so change both together: five
 * columns would need 20%. The circle has a radius of 28, half of its width of 56. The line style
 * is passed to the second ViewDivider to make it one unit high.
 */
const styles = StyleSheet.create({
  tile: {width: '25%', alignItems: 'center', gap: HD(4), paddingVertical: HD(8)},
  circle: {
    width: WD(56),
    height: HD(56),
    borderRadius: WD(28),
    backgroundColor: readColor(Core.Primary.p20),
  },
  drawing: {padding: WD(12), backgroundColor: readColor(Core.Primary.p10)},
  line: {height: 1},
})

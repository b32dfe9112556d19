/*
 * Shows the loader in the flow of a page and over a coloured block, and the indicator of a list
 * that is being refreshed.
 */
import {Animated, StyleSheet, View} from 'react-native'
import {KXLoader} from '@/components/loader/KXLoader'
import KXPullToRefresh from '@/components/loader/KXPullToRefresh'
import {Core, readColor} from '@/components/tokens/colors'
import {HD} from '@/components/tokens/scaling'
import {Section, State} from '../Section'

/**
 * The indicator takes its offset as an animated value. It gets a constant 0 here, as no list is
 * there to move it.
 */
export const Loaders = () => (
  <Section title="KXLoader">
    <State name="in the flow of a page">
      <KXLoader style={{alignItems: 'center'}} />
    </State>
    <State name="over a block" isWide>
      <View style={styles.block}>
        <KXLoader />
      </View>
    </State>
    <State name="at the top of a list that refreshes" isWide>
      <View style={styles.block}>
        <KXPullToRefresh translateY={new Animated.Value(0)} />
      </View>
    </State>
  </Section>
)

/**
 * A fixed height keeps the block visible whatever its child measures.
 */
const styles = StyleSheet.create({
  block: {height: HD(120), backgroundColor: readColor(Core.Neutral.n15)},
})

import {KXLoader} from '../../src/components/loader/KXLoader'
import {Section, State} from '../Section'

export const Loaders = () => (
  <Section title="KXLoader">
    <State name="in the flow of a page">
      <KXLoader style={{alignItems: 'center'}} />
    </State>
  </Section>
)

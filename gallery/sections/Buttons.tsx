/*
 * Shows the app's buttons in the gallery, one state beneath the other. The first section crosses
 * two lists to show each emphasis in each size, and then adds cases written by hand: disabled,
 * with marks and with a long title. A link button and a list header button follow. Presses have no
 * effect here.
 */
import {Glyphs} from '@/assets/icons/Glyphs'
import KXButton, {type ButtonEmphasis, type ButtonSize} from '@/components/buttons/KXButton'
import {KXLinkButton} from '@/components/buttons/KXLinkButton'
import {ListHeaderButton} from '@/components/buttons/ListHeaderButton'
import {Core, readColor} from '@/components/tokens/colors'
import {Section, State} from '../Section'

/**
 * Four emphases times three sizes make twelve states, grouped by emphasis. The compiler doesn't
 * notice when the type gains a member, so a new emphasis must be added here by hand.
 */
const emphases: ButtonEmphasis[] = ['emphasisBrand', 'emphasisBold', 'emphasisSubtle', 'emphasisLink']
const sizes: ButtonSize[] = ['small', 'medium', 'large']

/**
 * Handed over as a component, not as an element. Its white is fixed, so it would vanish on a white
 * button.
 */
const Mark = () => <Glyphs.CheckIcon size={16} color={readColor(Core.white)} />
const none = () => undefined

/**
 * Type and size together, such as `emphasisBrandsmall`, make a key that is unique in the flattened
 * list.
 */
export const Buttons = () => (
  <>
    <Section title="KXButton">
      {emphases.flatMap(type =>
        sizes.map(size => (
          <State key={type + size} name={`${type}, ${size}`}>
            <KXButton type={type} size={size} title="Add to Cart" onPress={none} />
          </State>
        )),
      )}
      <State name="disabled">
        <KXButton type="emphasisBrand" size="medium" title="Add to Cart" disable />
      </State>
      <State name="with marks">
        <KXButton
          type="emphasisBold"
          size="medium"
          title="Clipped"
          LeftSVG={Mark}
          RightSVG={Mark}
          onPress={none}
        />
      </State>
      <State name="long title">
        <KXButton
          type="emphasisBrand"
          size="medium"
          title="Continue to the checkout with pickup"
          onPress={none}
        />
      </State>
    </Section>
    <Section title="KXLinkButton">
      <State name="link">
        <KXLinkButton linkText="See all coupons" onPress={none} />
      </State>
    </Section>
    <Section title="ListHeaderButton">
      <State name="with subtitle" isWide>
        <ListHeaderButton
          headerText="Scan a Product"
          subtitleText="Find the coupons that go with it"
          onPressProp={none}
        />
      </State>
    </Section>
  </>
)

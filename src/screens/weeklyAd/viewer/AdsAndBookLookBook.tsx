/*
 * Displays one ad page as an image and places a transparent button over each product whose area is
 * known. A tap on a button reports that product, and a tap elsewhere on the page reports none, so
 * the caller can react to both. The areas are scaled from the page's own units to the displayed
 * width.
 */
import {useEffect} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {Core, readColor} from '@/components/tokens/colors'
import {getLocalizedString} from '@/localization/localization'
import {readProfile} from '@/localStorage/profile'
import {RemoteImage} from '@/platform/RemoteImage'
import {tagManager} from '@/platform/tagManager'
import type {UserRecord} from '@/types/user'
import type {AdPageRecord, AdProductRecord} from '@/types/weeklyAd'
import {getScaledDimensions} from './pageGeometry'

type LookBookProps = {
  page: AdPageRecord
  index: number
  width: number
  height: number
  /** `product` is undefined if the tap hit none. */
  onTap: (product?: AdProductRecord) => void
}

/**
 * The profile can be null, in which case the event is sent without customer values.
 */
const reportPageView = () => {
  const profile: UserRecord | null = readProfile()
  tagManager.trackView('flyer_session_start', {
    currency: 'USD',
    customer_city: profile?.city,
    customer_state: profile?.state,
    customer_zip: profile?.zipcode,
    customer_email: profile?.email,
    customer_id: profile?.cid,
  })
}

/** One page, with an invisible button over each product. */
export function AdsAndBookLookBook({page, index, width, height, onTap}: LookBookProps) {
  // Runs once per mount and not when the page becomes visible. A page that the list unmounts and
  // later mounts again is reported again.
  useEffect(() => reportPageView(), [])
  const label = `${getLocalizedString('accessibilityLabel.adPage')} ${index + 1}`
  return (
    <View style={[styles.page, {width, height}]}>
      <Pressable accessible={false} tabIndex={-1} onPress={() => onTap()} style={StyleSheet.absoluteFill}>
        <RemoteImage
          source={{uri: page.image2000hUrl}}
          alt={label}
          contentFit="fill"
          draggable={false}
          style={StyleSheet.absoluteFill}
        />
      </Pressable>
      {page.products?.map(product => {
        // On a page 1000 units wide that is shown at 400, the ratio is 2.5, so a product 250 units
        // from the left edge starts at 100. Without the needed sizes there is no area and no
        // button, and a tap there counts as one on the page. The buttons come after the image in
        // the tree, so they lie above it and get the tap first.
        const area = getScaledDimensions(page, product, width)
        return (
          area && (
            <Pressable
              key={product.id}
              testID={`AdsAndBookLookBook:Area_${product.id}`}
              accessibilityRole="button"
              accessibilityLabel={product.name}
              onPress={() => onTap(product)}
              style={[styles.area, area]}
            />
          )
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  page: {overflow: 'hidden', backgroundColor: readColor(Core.Neutral.n15)},
  area: {position: 'absolute'},
})

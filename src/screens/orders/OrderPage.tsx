/*
 * Frames an order screen with a header, an optional banner, the scrolling content and a loader.
 * The content comes in as children, but the loading state doesn't come from the screen: the frame
 * reads it through useIsOrderLoading, so a screen has no prop for showing the loader.
 */
import type {ReactNode} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {KXAppHeader} from '@/components/headers/KXAppHeader'
import {KXLoader} from '@/components/loader/KXLoader'
import {ThinLine} from '@/components/organisms/orderBlocks/dividers'
import {KXErrorToast} from '@/components/toasts/KXErrorToast'
import {Core, readColor} from '@/components/tokens/colors'
import {getLocalizedString} from '@/localization/localization'
import {useIsOrderLoading} from './useOrderDetail'

type OrderPageProps = {
  title: string
  /** Without it the header has no back button. */
  onBackPress?: () => void
  /** Shows a banner above the scrolling content. */
  isPartlyUnfulfilled?: boolean
  /**
   * A prefix for the frame's own IDs: "Order" gives "Order:Container", "Order:Scroll" and
   * "Order:Loader".
   */
  testID: string
  /**
   * They stay mounted while the loader shows, so they have to cope with an order that isn't there
   * yet.
   */
  children: ReactNode
}

/** The frame of a screen about one order. */
export function OrderPage({
  title,
  onBackPress,
  isPartlyUnfulfilled = false,
  testID,
  children,
}: OrderPageProps) {
  const isLoading = useIsOrderLoading()
  return (
    <View style={styles.page} testID={`${testID}:Container`}>
      <KXAppHeader
        showBackIcon={onBackPress !== undefined}
        onBackPress={onBackPress}
        showTitle
        title={title}
      />
      <ThinLine />
      {isPartlyUnfulfilled && (
        <KXErrorToast
          messageTitle={getLocalizedString('orderStatus.notFulfilled')}
          messageDescription={getLocalizedString('orderStatus.reviewOrder')}
          numberOfLines={2}
        />
      )}
      <ScrollView contentContainerStyle={styles.content} testID={`${testID}:Scroll`}>
        {children}
      </ScrollView>
      {isLoading && <KXLoader testID={`${testID}:Loader`} />}
    </View>
  )
}

/**
 * flexGrow lets short content fill the visible height, while longer content still scrolls.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: readColor(Core.white)},
  content: {flexGrow: 1},
})

/*
 * Shows a closable error band while the last reachability report says there is no connection, and
 * nothing otherwise. Reports and the close button write the same state: closing counts as being
 * connected, and the next report decides afresh.
 */
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Glyphs} from '@/assets/icons/Glyphs'
import {Core, readColor} from '@/components/tokens/colors'
import {WD} from '@/components/tokens/scaling'
import {getLocalizedString} from '@/localization/localization'
import {onReachabilityChange} from '@/platform/reachability'
import {NoticeBand} from '../NoticeBand'

/** If the shopper closes it, it stays hidden until the connection is lost again. */
export function KXNoInternetAlert() {
  // Starts as true so that no band flashes up before the first report.
  const [isConnected, setIsConnected] = useState(true)
  // The result of onReachabilityChange is returned to React as the cleanup of the effect. A null
  // or undefined report counts as no connection.
  useEffect(() => onReachabilityChange(report => setIsConnected(Boolean(report))), [])
  if (isConnected) return null
  return (
    <NoticeBand
      title={getLocalizedString('noInternetAlert.title')}
      description={getLocalizedString('noInternetAlert.subTitle')}
      icon={
        <View style={styles.mark}>
          <Glyphs.CloseIcon size={10} color={readColor(Core.white)} />
        </View>
      }
      colors={{ground: Core.Common.toastError, bar: Core.Support.error}}
      onClose={() => setIsConnected(true)}
      closeLabel={getLocalizedString('accessibilityLabel.crossIconClick')}
      closeTestID="NoInternetAlert:CloseButton"
    />
  )
}

const styles = StyleSheet.create({
  mark: {padding: WD(5), borderRadius: WD(10), backgroundColor: readColor(Core.Support.error)},
})

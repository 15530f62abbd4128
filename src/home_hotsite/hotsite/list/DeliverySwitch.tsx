import { Image, View, type ImageStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { useConfig } from '../../../core/config'
import { HotsiteService } from '../../../listing'
import { FilterSwitch } from '../../filters/FilterSwitch'
import { turnSwitch } from '../state/filterActions'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePageContext'

/** Narrows the products to fast delivery, or where the search doesn't know that, to the subscription's. */
export function DeliverySwitch() {
  const page = useHotsitePage()
  const { extras } = useConfig('hotsite')
  const { filters, showPrimeSwitch, ...checked } = useHotsiteState((state) => ({
    filters: state.filters,
    showPrimeSwitch: state.showPrimeSwitch,
    primeChecked: state.primeChecked,
    oneDayDeliveryChecked: state.oneDayDeliveryChecked,
  }))
  const hasOneDay = Boolean(HotsiteService.getOneDayDeliveryFilter(filters))
  if (!hasOneDay && !(showPrimeSwitch && HotsiteService.getPrimeFilter(filters))) return null

  const name = hasOneDay ? 'oneDayDeliveryChecked' : 'primeChecked'
  const label = hasOneDay ? String(extras?.oneDayDeliveryText || 'entrega rápida') : 'entrega prime'
  return (
    <View style={row}>
      <FilterSwitch label={label} isOn={checked[name]} onChange={(isOn) => turnSwitch(page, name, isOn)} />
      {hasOneDay ? (
        <Text>{label}</Text>
      ) : (
        <Image source={globalThis.assets.seloPrimeCell} resizeMode="contain" style={stamp} />
      )}
    </View>
  )
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8 }
const stamp: ImageStyle = { width: 60, height: 20 }

import { View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { writeDate } from '../../core/formats'
import { openDeeplink, useOpener } from '../../core/links'
import { callShell } from '../../core/shell'
import { Image, Svg, Touchable } from '../../design_kit'
import { osName } from '../../platform/os'
import { useAccount } from '../session/AccountContext'
import { AccountCard } from '../views/AccountCard'
import { MapBackground } from './MapBackground'
import type { SimpleCardRecord } from './OrderEntry'

/** A small card for an order of a local store, over a map. */
export function SimpleOrderCard({ card }: { card: SimpleCardRecord }) {
  const { configs } = useAccount()
  const open = useOpener()
  const { id, eta, beam, orderId, seller, secondaryActions } = card
  const [action] = secondaryActions ?? []
  const colour = beam?.color ?? '#96C82D'
  return (
    <AccountCard style={frame}>
      <View style={top}>
        <View>
          <ScalableText style={small}>{eta?.description}</ScalableText>
          <ScalableText style={large}>
            {!!eta?.date && writeDate(eta.date, eta.showAsHour ? 'HH:mm' : 'DD/MMM')}
          </ScalableText>
        </View>
        <View style={status}>
          <ScalableText style={[small, shrink]}>{beam?.message}</ScalableText>
          <View style={[ring, { borderColor: colour }]}>
            <View style={[disc, { backgroundColor: colour }]} />
          </View>
        </View>
      </View>
      <MapBackground>
        <View style={[sellerRow, { opacity: id === 'CANCEL' ? 0.4 : 1 }]}>
          {!!seller?.image && <Image src={seller.image} style={logo} />}
          <View style={fill}>
            {String(configs?.submodule_order_show_store_category) === 'true' && (
              <ScalableText style={small}>{seller?.category}</ScalableText>
            )}
            <ScalableText numberOfLines={1} style={strong}>
              {seller?.name}
            </ScalableText>
          </View>
          <View>
            <ScalableText style={small}>pedido</ScalableText>
            <ScalableText style={strong}>{orderId}</ScalableText>
          </View>
        </View>
      </MapBackground>
      <Touchable onPress={() => open({ leave: () => openAction(action?.resource?.href) })} style={bar}>
        <ScalableText style={link}>{action?.name}</ScalableText>
        <Svg image="icon-arrow" width={12} height={12} fill={red} rotate={-90} />
      </Touchable>
    </AccountCard>
  )
}

function openAction(address: string | undefined) {
  if (!address) return
  if (osName === 'ios') void openDeeplink(address)
  else callShell('ShellEventManager', 'openDeliveryTracking', address)
}

const red = '#FF0009'
const frame: ViewStyle = {
  flexBasis: 'auto',
  marginHorizontal: 8,
  marginTop: 8,
  borderRadius: 4,
  overflow: 'hidden',
}
const top: ViewStyle = { flexDirection: 'row', justifyContent: 'space-between', padding: 12, gap: 12 }
const status: ViewStyle = { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 }
const ring: ViewStyle = {
  width: 16,
  height: 16,
  borderRadius: 8,
  borderWidth: 1,
  alignItems: 'center',
  justifyContent: 'center',
}
const disc: ViewStyle = { width: 10, height: 10, borderRadius: 5 }
const sellerRow: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  padding: 8,
  backgroundColor: 'rgba(255,255,255,0.9)',
}
const logo = { width: 44, height: 44, borderRadius: 22 }
const fill: ViewStyle = { flex: 1 }
const bar: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  padding: 12,
  minHeight: 44,
}
const small: TextStyle = { fontSize: 12, color: '#666' }
const shrink: TextStyle = { flexShrink: 1 }
const strong: TextStyle = { fontSize: 13, fontWeight: 'bold', color: '#333' }
const large: TextStyle = { fontSize: 22, fontWeight: 'bold', color: '#333' }
const link: TextStyle = { fontSize: 14, color: red }

import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { Col, Grid, Text, View } from '../../design_kit'
import { getLaunchingAt } from '../store/choice/availability'
import type { ProductFreightOption } from '../store/entities/freightRecord'
import { useConfiguration, useIsPrime } from '../store/pageHooks'
import { useChoice, useMainOffer } from '../store/productHooks'
import { listedOptions } from './deliveryOptions'
import { DeliveryName } from './DeliveryName'
import { DeliveryPrice } from './DeliveryPrice'
import { DeliveryTime } from './DeliveryTime'
import { deadlineNotice } from './deadlineNotice'

/** The offer's delivery options, each with its price and delivery time. */
export function FreightOptionsTable({ productId, options = [] }: FreightOptionsTableProps) {
  const configuration = useConfiguration()
  const { offer } = useMainOffer(productId)
  const launch = getLaunchingAt(offer, useChoice(productId).skus)
  const quoted = options.filter(({ id }) => id !== 'AUTOSTORE')
  const listed = listedOptions(useIsPrime(), quoted)
  if (!listed.length) return null
  const notice = deadlineNotice({ configuration, currency: offer?.currency, options: quoted, launch })
  return (
    <View style={table}>
      <Row
        name={<Text strong>Entrega</Text>}
        price={<Text strong>Frete</Text>}
        time={<Text strong>Prazo</Text>}
      />
      {listed.map((option) => (
        <Row
          key={option.id}
          name={<DeliveryName option={option} currency={offer?.currency} />}
          price={<DeliveryPrice option={option} />}
          time={<DeliveryTime option={option} launch={launch} />}
        />
      ))}
      {notice && (
        <Text size="xxs" textAlign="center" spacingTop="xs">
          {notice}
        </Text>
      )}
    </View>
  )
}
type FreightOptionsTableProps = { productId: string; options?: readonly ProductFreightOption[] }

const Row = ({ name, price, time }: { name: ReactNode; price: ReactNode; time: ReactNode }) => (
  <Grid style={line}>
    <Col xxs={5} style={cell}>
      {name}
    </Col>
    <Col xxs={3} style={amount}>
      {price}
    </Col>
    <Col xxs={4}>{time}</Col>
  </Grid>
)

const table: ViewStyle = { paddingHorizontal: 15, paddingBottom: 15 }
const line: ViewStyle = { paddingVertical: 10, borderBottomWidth: 1, borderColor: '#eee' }
const cell: ViewStyle = { paddingRight: 10 }
/** Just wide enough for "R$ 129,90" on a narrow phone. */
const amount: ViewStyle = { paddingRight: 5 }

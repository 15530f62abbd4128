import { useState } from 'react'
import type { ViewStyle } from 'react-native'
import { Button, Svg, Text, Touchable, View } from '../../design_kit'
import { vehicleName, type Vehicle } from '../vehicles/vehicle'
import { GarageLink } from './GarageLink'
import { GarageSymbol } from './GarageSymbol'

/** Invites to choose a vehicle, or to see what fits the one chosen before. */
export function Invitation({ vehicle, onChoose, onShow, onGarage }: InvitationProps) {
  const [isWaiting, setWaiting] = useState(false)
  async function show() {
    setWaiting(true)
    await onShow().finally(() => setWaiting(false))
  }
  return (
    <View>
      <Touchable onPress={onChoose}>
        <View inline style={line}>
          <GarageSymbol size={25} />
          <Text strong style={{ fontSize: 28, color: 'black' }}>
            garagem
          </Text>
          <View style={divider} />
          <Text strong style={{ flex: 1, fontSize: 14, color: 'black' }}>
            encontre produtos ideais para o seu veículo!
          </Text>
          {!vehicle && <Svg image="icon-right-arrow" width={15} height={15} fill="#666666" />}
        </View>
      </Touchable>
      {vehicle && (
        <View>
          <Text strong style={{ fontSize: 14, marginVertical: 12 }}>
            {vehicleName(vehicle)}
          </Text>
          <Button
            variant="primary"
            value="ver produtos compatíveis"
            loading={isWaiting}
            onPress={show}
            style={{ marginBottom: 10 }}
          />
          <GarageLink onPress={onChoose}>consultar outro veículo</GarageLink>
          <GarageLink onPress={onGarage}>garagem</GarageLink>
        </View>
      )}
    </View>
  )
}
type InvitationProps = {
  vehicle?: Vehicle
  onChoose: () => void
  onShow: () => Promise<unknown>
  onGarage: () => void
}

const line: ViewStyle = { alignItems: 'center', columnGap: 8 }
const divider: ViewStyle = { width: 1, alignSelf: 'stretch', backgroundColor: '#ccc' }

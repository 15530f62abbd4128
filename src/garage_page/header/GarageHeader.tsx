import { useState } from 'react'
import type { TextStyle, ViewStyle } from 'react-native'
import { Button, Link, Option, Select, Text, View } from '../../design_kit'
import { MissingVehicles, vehicleName } from '../../vertical_widgets'
import { useGaragePage } from '../GarageContext'
import { GaragePicture } from '../sections/GaragePicture'
import { GarageTitle } from '../sections/GarageTitle'
import type { DialogName } from './VehicleDialogs'

/** The chosen vehicle with what it is worth, and the way to the others. */
export function GarageHeader({ onOpen }: { onOpen: (dialog: DialogName) => void }) {
  const { vehicles, selected, choose } = useGaragePage()
  const [isPriceShown, showPrice] = useState(false)
  return (
    <View style={frame}>
      <MissingVehicles vehicles={vehicles} onRetry={() => void vehicles.load({ shown: selected?._id })} />
      <GarageTitle />
      <Select
        mode="custom"
        size="lg"
        placeholderText="garagem"
        hint={null}
        onSelect={(id) => choose(String(id))}
      >
        {vehicles.garage?.vehicles.map((vehicle) => (
          <Option
            key={vehicle._id}
            value={vehicle._id}
            label={vehicleName(vehicle)}
            isSelected={vehicle._id === selected?._id}
          />
        ))}
      </Select>
      <Button
        variant="primary"
        value="adicionar um veículo"
        onPress={() => onOpen('add')}
        style={{ marginTop: 10 }}
      />
      <View style={block}>
        <Text size="xl" strong color="dark">
          {vehicleName(selected)}
        </Text>
        <Text>{selected?.yearValue}</Text>
        <View inline style={links}>
          <Link strong style={link} onPress={() => onOpen('remove')}>
            excluir veículo
          </Link>
          <Link strong style={link} onPress={() => showPrice(!isPriceShown)}>
            {isPriceShown ? 'ocultar valor' : 'consultar valor'}
          </Link>
        </View>
        <Text style={worth}>
          {isPriceShown ? (
            <>
              Valor tabela FIPE:{' '}
              <Text strong color="dark" style={amount}>
                {selected?.price}
              </Text>
            </>
          ) : (
            '\u00a0'
          )}
        </Text>
      </View>
      <GaragePicture src="carro.png" height={190} />
    </View>
  )
}

const frame: ViewStyle = {
  paddingTop: 15,
  paddingHorizontal: 12,
  borderBottomWidth: 1,
  borderBottomColor: '#ccc',
}
const block: ViewStyle = { marginTop: 20 }
const links: ViewStyle = { columnGap: 20 }
const link: TextStyle = { fontSize: 14, paddingVertical: 10 }
const worth: TextStyle = { lineHeight: 36 }
const amount: TextStyle = { fontSize: 23 }

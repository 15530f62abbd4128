import type { ViewStyle } from 'react-native'
import { Text, Title, View } from '../../design_kit'
import { GaragePicture } from '../sections/GaragePicture'
import { section } from './GarageExplainer'

/** What a saved vehicle is good for. */
export const GarageAdvantages = () => (
  <View style={section}>
    <Title size="lg" style={{ textAlign: 'center' }}>
      quais as vantagens em adicionar meu veículo?
    </Title>
    {advantages.map((advantage) => (
      <View key={advantage} inline style={row}>
        <GaragePicture src="check-verde.png" width={30} height={30} />
        <Text style={{ flex: 1 }}>{advantage}</Text>
      </View>
    ))}
  </View>
)

const advantages = [
  'Compras mais rápidas e certeiras;',
  'Ver só o que interessa pro seu carro e pra você;',
  'Verificação de compatibilidade com seu veículo em cada página de produto;',
  'Indicações de produtos que são específicos pro seu carro.',
]
const row: ViewStyle = { alignItems: 'center', columnGap: 10, width: '100%', paddingVertical: 5 }

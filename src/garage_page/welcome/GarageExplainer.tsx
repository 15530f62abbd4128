import type { TextStyle, ViewStyle } from 'react-native'
import { Text, Title, View } from '../../design_kit'
import { GaragePicture } from '../sections/GaragePicture'

/** What the garage is, in three steps. */
export const GarageExplainer = () => (
  <View style={section}>
    <Title size="lg" style={{ textAlign: 'center' }}>
      o que é garagem?
    </Title>
    {paragraphs.map((paragraph) => (
      <Text key={paragraph} size="lg" textAlign="center" style={{ marginBottom: 30 }}>
        {paragraph}
      </Text>
    ))}
    {steps.map((caption, index) => (
      <View key={caption} style={step}>
        <GaragePicture src={`passo${index + 1}.png`} height={220} />
        <View style={bar}>
          <Text strong style={number}>
            {index + 1}
          </Text>
        </View>
        <Title style={{ color: '#333', textAlign: 'center' }}>{caption}</Title>
      </View>
    ))}
  </View>
)

const paragraphs = [
  'A Garagem é uma forma de te ajudar a encontrar peças que sirvam perfeitamente para seu veículo :)',
  'Adicionando seu carro aqui, você pode verificar se aquela peça que tanto deseja vai servir nele ou navegar por nossas categorias e encontrar produtos compatíveis.',
]
const steps = ['adicione seu veículo', 'encontre peças compatíveis', 'compre tranquiiilamente']

/** Closed by a line, with as much room above it as below. */
export const section: ViewStyle = {
  alignItems: 'center',
  marginHorizontal: 12,
  marginTop: 30,
  marginBottom: 15,
  paddingBottom: 45,
  borderBottomWidth: 1,
  borderBottomColor: '#999',
}
const step: ViewStyle = { width: '100%', alignItems: 'center', padding: 10 }
const bar: ViewStyle = { marginBottom: 10, borderBottomWidth: 7, borderBottomColor: '#e60014' }
const number: TextStyle = { color: '#e60014', fontSize: 40 }

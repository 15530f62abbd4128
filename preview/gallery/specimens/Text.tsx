import { Text, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const colors = ['default', 'primary', 'green', 'blue', 'light', 'medium', 'dark'] as const
const levels = ['xxs', 'xs', 'sm', 'md', 'lg', 'xl', 'xxl'] as const

export const specimens: Specimens = {
  colours: (
    <View inline style={{ flexWrap: 'wrap', gap: 10 }}>
      {colors.map((color) => (
        <Text key={color} color={color}>
          {color}
        </Text>
      ))}
      <View style={{ backgroundColor: '#333', paddingHorizontal: 6 }}>
        <Text color="white">white</Text>
      </View>
    </View>
  ),
  sizes: (
    <View>
      {levels.map((level) => (
        <Text key={level} size={level}>
          Frete grátis ({level})
        </Text>
      ))}
    </View>
  ),
  'strong, italic, struck through, without a size': (
    <View>
      <Text strong>Entrega amanhã</Text>
      <Text italic>enquanto durarem os estoques</Text>
      <Text color="medium" lineThrough>
        R$ 2.499,00
      </Text>
      <Text spacingTop="xs">Retire em uma de nossas lojas</Text>
    </View>
  ),
  'centred, cut after two lines': (
    <Text size="xs" textAlign="center" numberOfLines={2}>
      Os prazos de entrega começam a contar a partir da confirmação do pagamento e podem variar conforme a
      região, o vendedor e a forma de envio escolhida na finalização da compra.
    </Text>
  ),
}

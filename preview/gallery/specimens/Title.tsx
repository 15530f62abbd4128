import { Title, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const variants = ['default', 'primary', 'decorative', 'card'] as const

export const specimens: Specimens = {
  ...Object.fromEntries(
    variants.map((variant) => [
      variant,
      <Title key={variant} variant={variant}>
        {variant === 'card'
          ? 'Smartphone com Câmera Tripla, Tela de 6,5 Polegadas, 128GB e Bateria para Dois Dias'
          : 'Você também vai gostar'}
      </Title>,
    ]),
  ),
  'sizes, close together': (
    <View>
      {(['sm', 'md', 'lg'] as const).map((size) => (
        <Title key={size} size={size} spacing={null}>
          Ofertas da Semana
        </Title>
      ))}
    </View>
  ),
  'with an icon': (
    <Title variant="primary" icon={{ image: 'icon-check', width: 30, height: 30, fill: 'primary' }}>
      Pegue na Loja
    </Title>
  ),
}

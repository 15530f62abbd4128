/*
 * Shows the brand container around the same small shelf of two products, while its header varies:
 * a title with an action, a long title alone, pictures in place of the words, and no header text.
 * The specimens are built when the module loads, so `assets`, which is not imported, must be
 * available by then.
 */
import { View } from 'react-native'
import { BrandContainer } from '../../../src/brand_views'
import { Image, Text } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const products = [
  { name: 'Smartphone Orvik Nova 12', price: 'R$ 1.899,90', picture: '/pictures/phone/2f6fd0.svg' },
  { name: 'Fritadeira sem Óleo Pratika', price: 'R$ 349,90', picture: '/pictures/fryer/d13b3b.svg' },
]
/**
 * Both products take an equal share of the row through `flex: 1`, and the picture fills its share
 * at a fixed height of 90.
 */
const shelf = (
  <View style={{ flexDirection: 'row', gap: 12, padding: 12 }}>
    {products.map(({ name, price, picture }) => (
      <View key={name} style={{ flex: 1 }}>
        <Image src={picture} style={{ width: '100%', height: 90 }} />
        <Text size="xs">{name}</Text>
        <Text strong>{price}</Text>
      </View>
    ))}
  </View>
)
const press = () => undefined

/** Shows the running brand, which `&brand=` in the address selects. */
export const specimens: Specimens = {
  'with an action, in a card': (
    <BrandContainer
      title="Mais vendidos da semana"
      actionTitle="Ver todos"
      onActionPress={press}
      onBodyPress={press}
      innerContainerType="card"
      cardElevated
    >
      {shelf}
    </BrandContainer>
  ),
  'long title, without an action': (
    <BrandContainer title="Ofertas de eletrodomésticos escolhidas para você e para a sua casa">
      {shelf}
    </BrandContainer>
  ),
  'title as a picture, action as a picture': (
    <BrandContainer
      title="Semana da Casa"
      titleAsImage="/pictures/sofa/8a9099.svg"
      actionImage={assets.arrowBold}
      actionTitle="Ver todos"
      onActionPress={press}
    >
      {shelf}
    </BrandContainer>
  ),
  'without a title': <BrandContainer>{shelf}</BrandContainer>,
}

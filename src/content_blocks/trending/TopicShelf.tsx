/*
 * Draws one of three states: a spinner, a message with a button to try again, or a card with the
 * shelf's title and a row of its products. It loads nothing itself; the owner passes `isLoading`
 * and `shelf`, and hears of presses through `onRetry` and `onPress`.
 */
import { View, type ViewStyle } from 'react-native'
import { LoadingSpinner } from '../../brand_views'
import { Button, Card, Spacing, Text, Title, Wrapper } from '../../design_kit'
import { ProductListCellContainer } from '../showcases/vitrine/ProductListCellContainer'
import type { Shelf } from './topics'

/** The products of a topic, side by side; without them the customer may ask again. */
export function TopicShelf({ shelf, isLoading, screen, onPress, onRetry }: TopicShelfProps) {
  // Tested before `shelf`, so a new try shows the spinner in place of the message or of older
  // products.
  if (isLoading)
    return (
      <View style={waiting}>
        <LoadingSpinner />
      </View>
    )
  // Only a missing shelf counts as a failure; one with no products goes on to the card and shows
  // its title.
  if (!shelf)
    return (
      <View style={waiting}>
        <Text size="sm" textAlign="center" style={{ alignSelf: 'stretch' }}>
          Não foi possível carregar os produtos.
        </Text>
        <Button variant="default" size="md" value="tentar novamente" onPress={onRetry} />
      </View>
    )
  return (
    <Card>
      <Title size="sm" spacing={null}>
        {shelf.title}
      </Title>
      <Wrapper horizontal>
        {shelf.products.map((product) => (
          <Spacing key={product._id ?? product.prodId} marginLeft="sm" marginRight="sm">
            <ProductListCellContainer
              productCell={product}
              variant="vertical"
              showInfo
              showPrime
              showInstallment
              showStampDiscount
              loading={false}
              screen={screen}
              onPress={({ prodId }) => onPress(prodId)}
            />
          </Spacing>
        ))}
      </Wrapper>
    </Card>
  )
}
type TopicShelfProps = {
  shelf?: Shelf
  isLoading: boolean
  screen: string
  onPress: (productId: string) => void
  onRetry: () => void
}

/**
 * Shared by the spinner and the message, so that going from one to the other keeps at least the
 * same height.
 */
const waiting: ViewStyle = { minHeight: 200, gap: 12, alignItems: 'center', justifyContent: 'center' }

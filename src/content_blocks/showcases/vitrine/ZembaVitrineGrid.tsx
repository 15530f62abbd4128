/*
 * Draws a shelf as a grid from three independent sources: the products from useShelf, the
 * favourites, and whether the session allows hearts. Products don't wait for the session check;
 * hearts join them once it succeeds. The first product takes 12 columns and the rest 6. The cell
 * that leads to all products also takes 6, and it is drawn only together with products.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { textsOf, type BlockProps } from '../../../content_engine'
import { useFavourites } from '../../../core/favourites'
import { useLoad } from '../../../core/loading'
import { useNextCustomer } from '../../../core/session'
import { AppContext } from '../../../core/shell'
import { Col, Grid, Text } from '../../../design_kit'
import { HighRoom } from '../../parts/Room'
import { useShelf } from './useShelf'
import { VitrineGridCell } from './VitrineGridCell'
import { VitrineSeeMoreCell } from './VitrineSeeMoreCell'

/** A ranked shelf: the first product across the whole width, the others in pairs. */
export function ZembaVitrineGrid({ componentData, configs, onPress }: BlockProps) {
  // A reload for another customer keeps the earlier products on screen, since useShelf holds on to
  // them and the placeholder below needs an empty list.
  const { loading, products } = useShelf(componentData, configs)
  const { isFavourite, toggle } = useFavourites('hotsite')
  const mayMark = useRenewedSession()
  // The limit is also used to guess the placeholder's height. A limit of 3 gives 350 + 210 * 1 =
  // 560: one wide product and one pair. Without a usable limit it counts 20, which gives 350 + 210
  // * 10 = 2450, in step with the default in useShelf.
  const { shelfTitle, seeMoreLink, limit } = textsOf(componentData)
  return (
    <View style={frame}>
      {shelfTitle && (
        <Text accessibilityRole="header" size="xl" strong style={title}>
          {shelfTitle.toUpperCase()}
        </Text>
      )}
      {loading && !products.length && <HighRoom height={heightOf(Number(limit) || 20)} />}
      {products.length > 0 && (
        <Grid style={{ marginTop: 20 }}>
          {products.map((product, index) => (
            <Col key={product.prodId} xxs={index ? 6 : 12} verticalAlign="flex-start">
              <VitrineGridCell
                product={product}
                featured={!index}
                position={index + 1}
                onPress={() => onPress?.(product)}
                heart={
                  mayMark ? { marked: isFavourite(product), onPress: () => void toggle(product) } : undefined
                }
              />
            </Col>
          ))}
          {seeMoreLink && (
            <Col xxs={6} verticalAlign="flex-start">
              <VitrineSeeMoreCell onPress={() => onPress?.({ linkUrl: seeMoreLink })} />
            </Col>
          )}
        </Grid>
      )}
    </View>
  )
}

/** Whether a customer is logged in whose session the shell can renew. */
function useRenewedSession() {
  // Keyed by the customer, so a login or logout runs the check again. The credentials come first:
  // without a customer id the && stops there and no token is asked for.
  const { state } = useLoad(useNextCustomer(), async () => {
    const { customerId } = (await AppContext.getCredentials()) ?? {}
    return Boolean(customerId && (await AppContext.getToken(true)))
  })
  // Loading and failure both count as no, so hearts stay away until the token has really come.
  return state.status === 'ready' && state.data
}

/** Of a shelf of so many products. */
const heightOf = (count: number) => 350 + 210 * Math.ceil((count - 1) / 2)

/**
 * Hiding the overflow clips the content to the rounded corners.
 */
const frame: ViewStyle = {
  marginTop: 30,
  marginBottom: 20,
  marginHorizontal: 10,
  borderRadius: 4,
  overflow: 'hidden',
}
const title: TextStyle = { paddingHorizontal: 20, lineHeight: 28, color: 'black' }

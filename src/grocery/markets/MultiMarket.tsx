/*
 * Loads the markets for the known place and shows their logos in a strip that scrolls sideways.
 * The hook starts the request, the store slice takes the answer, and the validation around the
 * panel replaces it when there are no markets or loading failed. A press opens the market's page
 * by its slug.
 */
import { ImageBackground, ScrollView, View, type ViewStyle } from 'react-native'
import { ShimmerLine } from '../../design_kit'
import { groceryNavigation } from '../navigation'
import background from '../pictures/background.png'
import { useGrocery } from '../store/GroceryState'
import { groceryTheme } from '../ui/groceryTheme'
import { TrackedTouchable } from '../ui/TrackedTouchable'
import { Typography } from '../ui/Typography'
import { EccomerceValidation } from './EccomerceValidation'
import { MarketLogo } from './MarketLogo'
import { useBannerMarkets } from './useBannerMarkets'

/** The logos of the markets near the customer, in a strip. */
export function MultiMarket() {
  // Runs here and not inside the validation, so it stays mounted and reloads on a new place even
  // while the panel is replaced. It asks for no types, so a list with markets may keep the status
  // "loading"; the validation draws its children then too, and the logos still show.
  useBannerMarkets()
  // The list is missing until it has been loaded, and the empty default lets the strip render
  // without it.
  const { list = [], pending } = useGrocery(({ store }) => store)
  return (
    <EccomerceValidation>
      <ImageBackground source={background} resizeMode="cover" style={panel}>
        {pending.list ? (
          <View style={waiting}>
            <ShimmerLine blocks={[30]} />
            <ShimmerLine blocks={[24, 24, 24, 24]} height={90} />
          </View>
        ) : (
          <>
            <Typography fontWeight="bold" style={{ marginHorizontal: groceryTheme.spacing.md }}>
              Faça suas compras online
            </Typography>
            <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={strip}>
              {list.map(({ id, slug, storeBrandName, image_logo_thumbnail }) => (
                <View key={id} style={logo}>
                  <TrackedTouchable
                    testID={`BTN_MARKET_ITEM_${id}`}
                    accessibilityLabel={storeBrandName}
                    onPress={() => groceryNavigation.push('WEBVIEW', { storeSlug: slug })}
                  >
                    <MarketLogo source={image_logo_thumbnail} size={90} />
                  </TrackedTouchable>
                </View>
              ))}
            </ScrollView>
          </>
        )}
      </ImageBackground>
    </EccomerceValidation>
  )
}

/**
 * As high as the panel that tells of no coverage, margins included, so the screen doesn't jump
 * when one replaces the other.
 */
const panel: ViewStyle = { height: 170, marginVertical: 10, paddingTop: groceryTheme.spacing.md }
const waiting: ViewStyle = { gap: 20, paddingHorizontal: 20 }
const strip: ViewStyle = { gap: 20, height: 110, marginVertical: 10, paddingHorizontal: 10 }
/**
 * The radius is half of 90, which makes a circle, and the logo inside must be given the same size
 * to fill it.
 */
const logo: ViewStyle = {
  width: 90,
  height: 90,
  borderRadius: 45,
  overflow: 'hidden',
  backgroundColor: 'white',
  ...groceryTheme.shadow,
}

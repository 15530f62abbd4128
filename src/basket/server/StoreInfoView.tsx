import { Image, View, type ViewStyle } from 'react-native'
import { openDeepLink } from '../navigation/openers'
import { getLocale } from '../texts/getLocale'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { LoadingWrapper } from '../theme/LoadingWrapper'
import { Text } from '../theme/Text'

/** The store where the order is picked up, or which ships it. */
export function StoreInfoView({ name, image, address, storeDeepLink }: StoreInfoViewProps) {
  const { brandColor } = useBasketTheme()
  return (
    <View style={row}>
      <Image
        source={{ uri: image }}
        resizeMode="contain"
        style={{ width: 56, height: 56, marginRight: 12 }}
      />
      <View style={{ flex: 1 }}>
        <Text numberOfLines={1} style={{ fontWeight: 'bold', color: '#333' }}>
          {name}
        </Text>
        <Text style={{ fontSize: 13 }}>{address}</Text>
        {storeDeepLink && (
          <LoadingWrapper
            onPress={() => void openDeepLink(storeDeepLink)}
            style={{ alignSelf: 'flex-start', paddingVertical: 6 }}
          >
            <Text style={{ fontSize: 14, color: brandColor }}>{getLocale().basketSelection.goToStore}</Text>
          </LoadingWrapper>
        )}
      </View>
    </View>
  )
}
type StoreInfoViewProps = { name?: string; image?: string; address?: string; storeDeepLink?: string }

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center' }

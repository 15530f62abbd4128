/*
 * Draws the logo in a white circle, or the name inside a grey ring when there is no logo or its
 * loading failed.
 */
import { useState } from 'react'
import { Image, View, type ImageStyle, type ViewStyle } from 'react-native'
import { Title } from '../../../design_kit'

/** A seller's round logo, half over the header above it; its name where there is none or it doesn't load. */
export function SellerLogo({ logo, name }: { logo?: string; name?: string }) {
  // Keeps the address that failed, not a mere flag: after "a" breaks, a new logo "b" differs from
  // it and gets its own try with no reset.
  const [broken, setBroken] = useState<string>()
  return (
    <View style={frame}>
      {logo && logo !== broken ? (
        <Image
          source={{ uri: logo }}
          accessibilityLabel={name}
          resizeMode="contain"
          onError={() => setBroken(logo)}
          style={picture}
        />
      ) : (
        <View style={nameCircle}>
          <Title size="lg" spacing={null} style={{ textAlign: 'center' }}>
            {name}
          </Title>
        </View>
      )}
    </View>
  )
}

/**
 * Half of 150 serves twice: as the radius that makes a circle, and as the negative margin that
 * lifts it over what stands above.
 */
const frame: ViewStyle = {
  width: 150,
  height: 150,
  marginTop: -75,
  marginBottom: 12,
  alignSelf: 'center',
  borderRadius: 75,
  borderWidth: 2,
  borderColor: 'white',
  backgroundColor: 'white',
  overflow: 'hidden',
}
const picture: ImageStyle = { width: '100%', height: '100%' }
const nameCircle: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  padding: 12,
  borderRadius: 75,
  borderWidth: 2,
  borderColor: 'grey',
}

/*
 * Draws the head of a seller's page: a banner or a plain strip, the logo, and a card with the
 * score and at most ten lines of the description. The card's action sets `open`, which shows
 * SellerDialog with the same description uncut and the policy; the dialog's `onHide` clears it
 * again.
 */
import { useState } from 'react'
import { Image, View, type ImageStyle, type ViewStyle } from 'react-native'
import { BrandContainer } from '../../../brand_views'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { Text, ThemeProvider } from '../../../design_kit'
import { SellerDialog, type SellerPolicy } from './SellerDialog'
import { SellerLogo } from './SellerLogo'
import { SellerScore } from './SellerScore'

/** Introduces a seller or a brand at the head of its page. */
export function SellerHeader(props: SellerHeaderProps) {
  // The current brand is read at each render, and only where the caller gives none.
  const { brand = BrandManager.brand, name, logo, banner, description, score, policy } = props
  const [open, setOpen] = useState(false)
  return (
    <ThemeProvider theme={{ brand }}>
      <View style={{ marginBottom: 12 }}>
        {banner ? (
          <Image source={{ uri: banner }} resizeMode="cover" style={header} />
        ) : (
          <View style={plainHeader} />
        )}
        <SellerLogo logo={logo} name={name} />
        <BrandContainer
          title="sobre"
          actionTitle="mais informações"
          onActionPress={() => setOpen(true)}
          innerContainerType="card"
          cardElevated
          style={{ marginHorizontal: 12 }}
        >
          <View style={{ padding: 12 }}>
            {score != null && <SellerScore score={score} />}
            <Text numberOfLines={10}>{description}</Text>
          </View>
        </BrandContainer>
        <SellerDialog
          name={name}
          description={description}
          policy={policy}
          visible={open}
          onHide={() => setOpen(false)}
        />
      </View>
    </ThemeProvider>
  )
}
type SellerHeaderProps = {
  brand?: BrandKey
  name?: string
  logo?: string
  /** The picture behind the logo; without one the header is white. */
  banner?: string | false | null
  description?: string
  /**
   * Zero is a score too and gets its row; null and undefined leave the row out.
   */
  score?: number | null
  policy?: SellerPolicy | null
}

const header: ImageStyle = { width: '100%', height: 225 }
/**
 * SellerLogo pulls itself 75 up over this strip, so 25 of the 100 stay clear above the logo; under
 * a banner it is 150 of 225.
 */
const plainHeader: ViewStyle = { width: '100%', height: 100, backgroundColor: 'white' }

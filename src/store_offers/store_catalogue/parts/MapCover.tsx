/*
 * Draws a band of fixed height with a map picture behind an icon, a title and a column of buttons.
 * A screen passes its own buttons as children, and they stand above the "regras" button, which
 * appears when the settings hold a link for it. A press on that button opens the link and then
 * logs the press.
 */
import type { ReactNode } from 'react'
import { Image, ImageBackground, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { useOpener } from '../../../core/links'
import { PushButton, type PushButtonLook } from '../../../design_kit'
import { useCatalogueSettings } from '../settings'
import { TrackingService } from '../tracking'
import { ink } from './looks'

/** A list's header over a map, with a link to the rules. A card may overlap its lower edge. */
export function MapCover({ title, children }: MapCoverProps) {
  const { rulesDeeplink } = useCatalogueSettings()
  const open = useOpener()
  // The link comes as an argument from the place that has checked it, so no second check is needed
  // here.
  function showRules(deeplink: string) {
    open({ deeplink })
    TrackingService.logKelmStoreAction('RulesButtonPress')
  }
  return (
    <ImageBackground source={globalThis.assets.kelmstore_map} resizeMode="cover" style={cover}>
      <Image source={globalThis.assets.iconStore} style={{ width: 36, height: 36 }} />
      <Text style={heading}>{title}</Text>
      <View style={actions}>
        {children}
        {rulesDeeplink && <PushButton look={rules} label="regras" onPress={() => showRules(rulesDeeplink)} />}
      </View>
    </ImageBackground>
  )
}
type MapCoverProps = {
  title: string
  /** Buttons before the link to the rules. */
  children?: ReactNode
}

/**
 * The padding is part of the height, so the content is centred in the upper 136 - 46 = 90 points.
 * A card that overlaps the lower edge by up to 46 covers the map but no text or button.
 */
const cover: ViewStyle = {
  height: 136,
  paddingBottom: 46,
  paddingHorizontal: 12,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 10,
}
const heading: TextStyle = { flex: 1, fontSize: 16, lineHeight: 21, fontWeight: 'bold', color: ink }
const actions: ViewStyle = { alignItems: 'flex-end', gap: 6 }
const rules: PushButtonLook = {
  Text,
  text: { fontSize: 12, color: '#666' },
  box: { height: 32, paddingHorizontal: 12, borderRadius: 16, backgroundColor: 'white' },
}

/*
 * Dims the area behind it and centres a white box with a spinner and a title. The host switches it
 * with a single flag and may replace the title.
 */
import { StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native'
import { FadeIn, Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { Loading } from '../../design_kit'
import { raised } from '../../platform/raised'

/** Covers the screen while its filters reload. */
export function FilterLoadingOverlay({
  loading,
  title = 'Atualizando filtros...',
}: FilterLoadingOverlayProps) {
  // Ends the overlay at once, without fading out.
  if (!loading) return null
  return (
    <View style={layer}>
      <FadeIn visible duration={100} style={veil} />
      <View style={box}>
        <Loading size="lg" color={BrandManager.colors.loading} />
        <Text style={[text, { fontSize: BrandManager.font.size.sm }]}>{title}</Text>
      </View>
    </View>
  )
}
type FilterLoadingOverlayProps = { loading: boolean; title?: string }

/**
 * Fills its parent, not necessarily the screen, so the host must give it a parent as large as the
 * area to cover.
 */
const layer: ViewStyle = { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' }
/**
 * Drawn before the box, which therefore lies on top undimmed.
 */
const veil: ViewStyle = { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' }
const box: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  width: '80%',
  height: 80,
  borderRadius: 4,
  backgroundColor: 'white',
  ...raised(10),
}
const text: TextStyle = { marginLeft: 20, color: '#666' }

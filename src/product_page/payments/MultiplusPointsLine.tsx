/*
 * Renders one row with an icon and a short text, or nothing, depending on a feature switch, a
 * cookie and the current brand.
 */
import type { ViewStyle } from 'react-native'
import { Svg, Text, View } from '../../design_kit'
import { useBrand, useCookie, useFeature } from '../store/pageHooks'

/** Tells visitors from the points programme that this purchase earns points. */
export function MultiplusPointsLine() {
  const brand = useBrand()
  const isOn = useFeature('multiplus')
  const partner = useCookie('qarvEPar')
  // The cookie has to match in full, ending in the current brand's key, so a missing cookie hides
  // the line.
  if (!isOn || partner !== `af_00_00_m1_multiplus_${brand}`) return null
  return (
    <View inline style={line}>
      <Svg image="icon-multiplus" width={20} height={20} />
      <Text size="xxs">Ganhe pontos Multiplus por R$</Text>
    </View>
  )
}

const line: ViewStyle = { alignItems: 'center', paddingHorizontal: 15, gap: 5 }

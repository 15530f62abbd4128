import type { ViewStyle } from 'react-native'
import { Svg, Text, useTheme, View } from '../../../design_kit'
import { Panel } from '../../shared/Panel'

/** Replaces the form once the review is sent. */
export function ReviewThanks() {
  const { color, brand } = useTheme()
  return (
    <Panel style={centred}>
      <View style={[circle, { backgroundColor: color.success.medium[brand] }]}>
        <Svg image="icon-check" width={26} height={26} fill="white" />
      </View>
      <Text strong color="dark" size="md" textAlign="center">
        Agradecemos a sua avaliação!
      </Text>
      <Text textAlign="center">A sua opinião é sempre muito importante. Em breve ela será publicada.</Text>
    </Panel>
  )
}

const centred: ViewStyle = { alignItems: 'center', gap: 15, paddingVertical: 40 }
const circle: ViewStyle = {
  width: 56,
  height: 56,
  borderRadius: 28,
  alignItems: 'center',
  justifyContent: 'center',
}

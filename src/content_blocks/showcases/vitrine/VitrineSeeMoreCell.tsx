import type { ViewStyle } from 'react-native'
import { Svg, Text, Touchable } from '../../../design_kit'

/** The last cell of a shelf, which leads to all its products. */
export function VitrineSeeMoreCell({ onPress }: { onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={cell}>
      <Svg image="icon-plus" fill="#000" width={22} height={22} />
      <Text size="sm" color="dark" style={{ marginTop: 6 }}>
        Ver mais
      </Text>
    </Touchable>
  )
}

const cell: ViewStyle = {
  flexGrow: 1,
  alignItems: 'center',
  justifyContent: 'center',
  margin: 2,
  padding: 10,
  borderRadius: 8,
  backgroundColor: 'white',
}

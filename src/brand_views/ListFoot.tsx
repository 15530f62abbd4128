import { View, type TextStyle, type ViewStyle } from 'react-native'
import type { Rest } from '../core/loading'
import { Button, Text } from '../design_kit'
import { LoadingSpinner } from './LoadingSpinner'

/** Below a list that comes page by page: its next page is on its way, or the customer asks again for what failed. */
export function ListFoot({ rest, onRetry }: ListFootProps) {
  if (rest === 'none') return null
  return (
    <View style={foot}>
      {rest === 'failed' ? (
        <>
          <Text size="sm" textAlign="center" style={text}>
            Não foi possível carregar o restante.
          </Text>
          <Button variant="default" size="md" value="tentar novamente" onPress={onRetry} />
        </>
      ) : (
        <LoadingSpinner size="small" />
      )}
    </View>
  )
}
type ListFootProps = { rest: Rest; onRetry: () => void }

const foot: ViewStyle = {
  minHeight: 60,
  padding: 12,
  gap: 12,
  alignItems: 'center',
  justifyContent: 'center',
}
const text: TextStyle = { alignSelf: 'stretch' }

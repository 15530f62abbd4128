/*
 * Reports through `onShow` when it mounts and offers a restart as the only way on.
 */
import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { Button } from '../../design_kit'
import { ZembaTitle } from '../text/ZembaTitle'

/** Where an answer leads to a block that was never published. */
export function DeadEnd({ onShow, onRestart }: { onShow: () => void; onRestart: () => void }) {
  // An effect event lets the effect run on mounting alone, so drawing again doesn't report again.
  const show = useEffectEvent(onShow)
  useEffect(() => show(), [])
  return (
    <View style={{ padding: 12 }}>
      <ZembaTitle>Não foi possível concluir o quiz com as respostas dadas</ZembaTitle>
      <Button variant="default" value="tentar novamente" onPress={onRestart} />
    </View>
  )
}

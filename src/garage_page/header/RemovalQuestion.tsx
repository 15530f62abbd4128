import { useState } from 'react'
import { Button, View } from '../../design_kit'

export function RemovalQuestion({ onConfirm, onRefuse }: RemovalQuestionProps) {
  const [isBusy, setBusy] = useState(false)
  async function confirm() {
    setBusy(true)
    await onConfirm()
    setBusy(false)
  }
  return (
    <View style={{ rowGap: 10 }}>
      <Button variant="primary" size="lg" value="Sim, excluir veículo" loading={isBusy} onPress={confirm} />
      <Button size="lg" value="Não, manter veículo" disabled={isBusy} onPress={onRefuse} />
    </View>
  )
}
type RemovalQuestionProps = { onConfirm: () => Promise<unknown>; onRefuse: () => void }

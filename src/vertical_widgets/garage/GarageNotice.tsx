import type { ViewStyle } from 'react-native'
import { Text, View } from '../../design_kit'
import { AutomotiveModal } from './AutomotiveModal'

export type NoticeKind = 'saved' | 'removed' | 'notSaved' | 'notRemoved'

/** Says how a change of the garage ended. */
export function GarageNotice({ kind, onHide }: GarageNoticeProps) {
  return (
    <AutomotiveModal size="sm" title={null} visible={Boolean(kind)} onHide={onHide}>
      <View style={box}>
        <Text size="sm" strong textAlign="center">
          {kind && texts[kind]}
        </Text>
      </View>
    </AutomotiveModal>
  )
}
type GarageNoticeProps = { kind?: NoticeKind; onHide: () => void }

const texts: Record<NoticeKind, string> = {
  saved: 'Veículo salvo na sua garagem',
  removed: 'Veículo excluído da sua garagem',
  notSaved: 'Não foi possível salvar o veículo. Tente novamente',
  notRemoved: 'Não foi possível excluir o veículo. Tente novamente',
}
const box: ViewStyle = { paddingBottom: 15 }

import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { Modal, Title, View } from '../../design_kit'
import { GarageSymbol } from './GarageSymbol'

/** The frame of every dialog about vehicles: over the whole screen, or with size "sm" as small as its content. */
export function AutomotiveModal({ title = 'garagem', size = 'md', visible, onHide, children }: ModalProps) {
  return (
    <Modal
      aria-label={title ?? 'garagem'}
      visible={visible}
      onHide={onHide}
      spacing={null}
      dialog={size === 'sm' ? 'box' : 'full'}
    >
      <View style={body}>
        <View inline style={[header, !title && centred]}>
          <View style={symbol}>
            <GarageSymbol size={title ? 33 : 44} />
          </View>
          {title && (
            <View style={heading}>
              <Title size="md" spacing={null}>
                {title}
              </Title>
            </View>
          )}
        </View>
        {children}
      </View>
    </Modal>
  )
}
type ModalProps = {
  /** Null shows the symbol alone. */
  title?: string | null
  size?: 'sm' | 'md'
  visible: boolean
  onHide: () => void
  children?: ReactNode
}

const body: ViewStyle = { paddingVertical: 15, paddingHorizontal: 12 }
const header: ViewStyle = { alignItems: 'center', marginBottom: 25 }
const centred: ViewStyle = { justifyContent: 'center' }
const symbol: ViewStyle = { width: 40, alignItems: 'center' }
const heading: ViewStyle = { flex: 1, paddingHorizontal: 10 }

/*
 * Shows a titled list of choices in a panel over a darkened backdrop. A press outside the panel
 * calls `onClose`, and the backdrop is labelled because the dialog draws no close button of its
 * own. A press on a choice runs just that choice's `onPress`, so the handler has to close the
 * dialog if it should go away.
 */
import type { ReactNode } from 'react'
import { ScrollView, type TextStyle, type ViewStyle } from 'react-native'
import { FadeIn } from '../../../brand_views'
import { screenHeight } from '../../../platform/screenSize'
import { LoadingWrapper } from '../../theme/LoadingWrapper'
import { Text } from '../../theme/Text'
import { Backdrop } from './Backdrop'

/** A dialog with a short list to choose from. */
export const ChoiceDialog = ({ title, choices, width, onClose, children }: ChoiceDialogProps) => (
  <Backdrop label="Fechar" onPress={onClose}>
    <FadeIn visible duration={600} rise={40} style={[panel, { width }]}>
      <Text accessibilityRole="header" style={heading}>
        {title}
      </Text>
      <ScrollView>
        {choices.map(({ label, onPress }) => (
          <LoadingWrapper key={label} onPress={onPress} style={row}>
            <Text style={words}>{label}</Text>
          </LoadingWrapper>
        ))}
      </ScrollView>
      {children}
    </FadeIn>
  </Backdrop>
)
type ChoiceDialogProps = {
  title: string
  /**
   * The label is also the React key, so labels must be unique within a list.
   */
  choices: { label: string; onPress: () => void }[]
  width: number
  /**
   * Without it the backdrop ignores presses.
   */
  onClose?: () => void
  /** Drawn over the list. */
  children?: ReactNode
}

/**
 * The height is read once, when the module loads. On a screen 800 high the panel grows to at most
 * 680, and a longer list scrolls inside it.
 */
const panel: ViewStyle = {
  maxHeight: screenHeight() * 0.85,
  paddingVertical: 12,
  borderRadius: 4,
  backgroundColor: 'white',
}
const heading: TextStyle = {
  paddingHorizontal: 12,
  marginBottom: 8,
  fontSize: 22,
  lineHeight: 28,
  fontWeight: '500',
  textAlign: 'center',
  color: '#333',
}
const row: ViewStyle = { minHeight: 40, justifyContent: 'center', paddingHorizontal: 12 }
const words: TextStyle = { textAlign: 'center' }

import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { View } from '../primitives/View'
import { useTheme, type DesignTheme } from '../theme/theme'
import { ModalHeader, NavigationHeader } from './ModalHeader'
import { SafeAreaView } from './SafeAreaView'
import { SlidingLayer, type SlidingLayerProps } from './SlidingLayer'
import { useOpened } from './useOpened'
import { Wrapper } from './Wrapper'

/** The kit's dialog: a sheet that rises from below, or with `navigation` a page that comes in from the right. */
export function Modal(props: ModalProps) {
  const { theme: given, visible = false, onHide = () => undefined, navigation = false, ...rest } = props
  const { title, rightOption, dialog, spacing = 'sm', background = false, scroll = true, ...more } = rest
  const { children, ...layer } = more
  const theme = useTheme(given)
  const opened = useOpened(visible)
  if (!opened) return null
  const { color, brand } = theme
  const boxed = dialog === 'box'
  const Header = navigation ? NavigationHeader : ModalHeader
  const Sheet = boxed ? View : SafeAreaView
  const ground = background ? color.grey.lighter[brand] : color.white
  const content = { padding: spacing ? 10 : 0, backgroundColor: ground }
  const inner = <View style={[inside, { backgroundColor: dialog ? color.white : ground }]}>{children}</View>
  return (
    <SlidingLayer
      aria-label={title}
      animationIn={navigation ? 'slideInRight' : 'slideInUp'}
      animationOut={navigation ? 'slideOutRight' : 'slideOutDown'}
      whole={!boxed}
      {...layer}
      visible={visible}
      onBack={onHide}
    >
      <Sheet
        style={[{ backgroundColor: navigation ? color.primary[brand] : color.white }, !boxed && { flex: 1 }]}
      >
        <Header theme={theme} title={title} rightOption={rightOption} onHide={onHide} />
        {boxed && children}
        {!boxed && scroll && (
          <Wrapper style={[filling, { backgroundColor: ground }]} contentContainerStyle={[growing, content]}>
            {inner}
          </Wrapper>
        )}
        {!boxed && !scroll && <View style={[filling, content]}>{inner}</View>}
      </Sheet>
    </SlidingLayer>
  )
}
export type ModalProps = Partial<Omit<SlidingLayerProps, 'onBack'>> & {
  /** Asked for by a press on the header and by the back key; the owner then turns `visible` off. */
  onHide?: () => void
  title?: string
  navigation?: boolean
  /** Drawn at the far end of a navigation bar. */
  rightOption?: () => ReactNode
  /** "box" keeps the sheet at the size of its content. */
  dialog?: string | null
  spacing?: string | null
  background?: boolean
  scroll?: boolean
  theme?: DesignTheme
}

const filling: ViewStyle = { flex: 1, zIndex: 10 }
const growing: ViewStyle = { flexGrow: 1 }
const inside: ViewStyle = { flexGrow: 1, paddingBottom: 20 }

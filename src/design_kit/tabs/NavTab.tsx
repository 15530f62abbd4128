import { useWindowDimensions, type ViewStyle } from 'react-native'
import { Touchable } from '../primitives/Touchable'
import { View } from '../primitives/View'
import { TabHeading, type HeadingProps } from './TabHeading'
import { tabLook } from './tabLooks'

/** A pressable heading of `Tabs`. */
export function NavTab({ id, justify, onPress, ...heading }: NavTabProps) {
  const { theme, variant, active, icon } = heading
  const look = tabLook(variant)
  // In a bar that scrolls, a cut heading at the edge shows that there are more.
  const third = useWindowDimensions().width / 2.75
  const width = theme.looks.tabsFitText ? undefined : third
  return (
    <Touchable
      theme={theme}
      id={id}
      feedback={false}
      accessibilityRole="tab"
      aria-selected={active}
      onPress={onPress}
      style={[
        look.area,
        variant !== 'terciary' && (justify ? share : { maxWidth: undefined }),
        active && { zIndex: 1, borderColor: theme.color.primary[theme.brand] },
      ]}
    >
      <View
        style={[
          centred,
          justify ? { maxWidth: '100%', paddingHorizontal: 5 } : ownRoom(variant, width, icon),
          look.heading,
        ]}
      >
        <TabHeading {...heading} />
      </View>
    </Touchable>
  )
}
type NavTabProps = HeadingProps & { id: string; justify: boolean; onPress: () => void }

/** The room of a heading beside others in a bar that scrolls; without a width it is that of its text. */
function ownRoom(variant: string, width?: number, icon?: string): ViewStyle {
  if (variant === 'terciary') return { width }
  // A long word widens a heading of the larger type, up to the width that its look allows.
  if (variant === 'secondary') return { minWidth: width, paddingHorizontal: 25 }
  return { width, ...((icon || !width) && { paddingHorizontal: 25 }), ...(icon && { paddingVertical: 10 }) }
}

const share: ViewStyle = { flexGrow: 1, flexShrink: 1, flexBasis: 0 }
const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center', alignSelf: 'center' }

import { useWindowDimensions, type ViewStyle } from 'react-native'
import { Touchable } from '../primitives/Touchable'
import { View } from '../primitives/View'
import { TabHeading, type HeadingProps } from './TabHeading'
import { tabLook } from './tabLooks'

/** A pressable heading of `Tabs`. */
export function NavTab({ id, justify, onPress, ...heading }: NavTabProps) {
  const { theme, variant, active, icon } = heading
  const look = tabLook(variant)
  const { tabsFitText } = theme.looks
  // In a bar that scrolls, a cut heading at the edge shows that there are more.
  const width = useWindowDimensions().width / 2.75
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
          justify && { maxWidth: '100%', paddingHorizontal: 5 },
          !justify && (tabsFitText ? { paddingHorizontal: 25 } : ownRoom(variant, width, icon)),
          look.heading,
        ]}
      >
        <TabHeading {...heading} />
      </View>
    </Touchable>
  )
}
type NavTabProps = HeadingProps & { id: string; justify: boolean; onPress: () => void }

function ownRoom(variant: string, width: number, icon?: string): ViewStyle {
  // A long word widens a heading of the larger type, up to the width that its look allows.
  if (variant === 'secondary') return { minWidth: width, paddingHorizontal: 25 }
  return icon && variant !== 'terciary' ? { width, paddingVertical: 10, paddingHorizontal: 25 } : { width }
}

const share: ViewStyle = { flexGrow: 1, flexShrink: 1, flexBasis: 0 }
const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center', alignSelf: 'center' }

import { Children, Fragment, isValidElement, useState, type ReactElement, type ReactNode } from 'react'
import { Animated, View, type ViewProps, type ViewStyle } from 'react-native'
import { motion } from '../../platform/motion'
import { Wrapper } from '../dialogs/Wrapper'
import { spaceOf } from '../theme/spacingStyle'
import { useTheme, type DesignTheme } from '../theme/theme'
import { NavTab } from './NavTab'
import type { TabProps } from './Tab'
import { tabLook } from './tabLooks'

/** A bar of headings over one `Tab` at a time. A closed tab is not mounted. */
export function Tabs(props: TabsProps) {
  const { theme: given, initialPage = 0, onTabChange, justify = true, variant = 'default', ...rest } = props
  const { spacing, bordered, children, ...box } = rest
  const theme = useTheme(given)
  const [active, setActive] = useState(initialPage)
  const [fade] = useState(() => new Animated.Value(1))
  const panes = panesOf(children)
  const shown = panes.find(({ page }) => page === active)
  const look = tabLook(variant)

  function open({ page, tab }: Pane) {
    setActive(page)
    fade.setValue(0)
    Animated.timing(fade, { toValue: 1, duration: 500, ...motion }).start()
    tab.props.onPress?.()
    onTabChange?.(page)
  }

  const headings = panes.map((pane) => (
    <NavTab
      {...headingOf(pane.tab.props)}
      key={pane.page}
      id={`${pane.name}-tab`}
      theme={theme}
      variant={variant}
      justify={justify}
      active={pane === shown}
      onPress={() => open(pane)}
    />
  ))
  return (
    <View {...box}>
      <View accessibilityRole="tablist" style={[bar, look.bar]}>
        {justify ? headings : <Wrapper horizontal>{headings}</Wrapper>}
      </View>
      {shown && (
        <Wrapper
          id={shown.name}
          accessibilityLabelledBy={`${shown.name}-tab`}
          style={[
            { backgroundColor: theme.color.white },
            look.pane,
            bordered && {
              borderWidth: 1,
              borderTopWidth: 0,
              borderColor: theme.color.grey.light[theme.brand],
            },
          ]}
          contentContainerStyle={Boolean(spacing) && { padding: spaceOf(theme, 'xs') }}
        >
          <Animated.View style={{ opacity: fade }}>
            {/* The key is on the content and not on the animated view: an animation ends when its view is replaced. */}
            <Fragment key={active}>{shown.tab}</Fragment>
          </Animated.View>
        </Wrapper>
      )}
    </View>
  )
}
export type TabsProps = ViewProps & {
  /** The position, among all children, of the tab that is open at first. */
  initialPage?: number
  /** Called after every press on a heading, also on that of the open tab. */
  onTabChange?: (page: number) => void
  /** The headings share the bar; else they keep a width of their own and the bar scrolls. */
  justify?: boolean
  variant?: string
  /** Any level gives the panes an inner padding. */
  spacing?: string | boolean | null
  bordered?: boolean
  theme?: DesignTheme
}

type Pane = { page: number; name: string; tab: ReactElement<TabProps> }

/** The tabs that are there, each with its position among all children. */
function panesOf(children: ReactNode) {
  const panes: Pane[] = []
  Children.forEach(children, (tab, page) => {
    if (!isValidElement<TabProps>(tab)) return
    const { heading } = tab.props
    panes.push({ page, name: typeof heading === 'string' ? heading : `${page}`, tab })
  })
  return panes
}

const headingOf = ({ heading, icon, image, imageActive, backgroundImage, numbered }: TabProps) => ({
  heading,
  icon,
  image,
  imageActive,
  backgroundImage,
  numbered,
})

const bar: ViewStyle = { flexDirection: 'row', justifyContent: 'center', overflow: 'hidden' }

import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { BrandContainer, CardTitle } from '../../../brand_views'
import { isTrue, type PublishedItem } from '../../../content_engine'
import { Tab, Tabs } from '../../../design_kit'
import { TabContent } from './TabContent'
import { tabHeading } from './tabHeading'
import { logTab, type TabsPage } from './TabsPage'

/** Puts several pages of published content under a bar of tabs. */
export function ZembaNavigationTabs(props: ZembaNavigationTabsProps) {
  const { children, tabsTitle, tabsStyle = 'secondary', tabsJustify = true, tabsInitialPage, ...rest } = props
  const { backgroundColor = 'white', configs, department = '', screenName, onPress } = rest
  const first = Number(tabsInitialPage) || 0
  const [selected, setSelected] = useState(first)
  const tabs = (children ?? []).filter(Boolean)
  const page = { configs, department, screenName, onPress }
  // Numbered headings don't shrink: where there are more than the bar has room for, it scrolls.
  const fits = tabsStyle !== 'terciary' || tabs.length < 4

  const action = actionOf(tabs[selected])
  function change(index: number) {
    setSelected(index)
    logTab(page, tabs[index])
  }
  return (
    <View style={{ marginVertical: 10 }}>
      <BrandContainer
        style={{ backgroundColor }}
        actionTitle={action?.buttonText as string | undefined}
        onActionPress={action && (() => onPress?.(action))}
      >
        <CardTitle title={tabsTitle} />
        <Tabs
          initialPage={first}
          variant={tabsStyle}
          justify={isTrue(tabsJustify) && fits}
          onTabChange={change}
          style={wide}
        >
          {tabs.map((tab, index) => (
            <Tab key={tab._id ?? index} {...tabHeading(tab, index, tabsStyle)}>
              <TabContent entries={tab.children} page={page} full />
            </Tab>
          ))}
        </Tabs>
      </BrandContainer>
    </View>
  )
}
type ZembaNavigationTabsProps = Partial<TabsPage> & {
  /** The published tabs. */
  children?: PublishedItem[]
  tabsTitle?: string
  /** "terciary" numbers the tabs, on pictures. */
  tabsStyle?: string
  tabsJustify?: boolean | string
  tabsInitialPage?: number | string
  backgroundColor?: string
}

/** A tab that opens with a showcase may lead on to more of its products. */
function actionOf(tab: PublishedItem | undefined) {
  const showcase = tab?.children?.[0]
  const { type, buttonText, buttonLink } = showcase ?? {}
  return type === 'zemba-vitrine' && buttonText && buttonLink ? showcase : undefined
}

const wide: ViewStyle = { width: '100%' }

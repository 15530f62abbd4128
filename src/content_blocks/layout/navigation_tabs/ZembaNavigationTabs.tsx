import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { BrandContainer, CardTitle } from '../../../brand_views'
import { isTrue, pageOf, textsOf, within, type BlockProps, type PublishedItem } from '../../../content_engine'
import { Tab, Tabs } from '../../../design_kit'
import { logTab } from './logTab'
import { TabContent } from './TabContent'
import { tabHeading } from './tabHeading'

/** Puts several pages of published content under a bar of tabs. */
export function ZembaNavigationTabs(props: ZembaNavigationTabsProps) {
  const { children, tabsTitle, tabsStyle = 'secondary', tabsJustify = true, tabsInitialPage, ...rest } = props
  const { backgroundColor = 'white', ...own } = rest
  const first = Number(tabsInitialPage) || 0
  const [selected, setSelected] = useState(first)
  const tabs = (children ?? []).filter(Boolean)
  // The panes bring a ground of their own to a dark page.
  const page = { ...within(pageOf(own), 'tab'), theme: undefined }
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
        actionTitle={action?.title}
        onActionPress={action && (() => page.press(action.showcase))}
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
              <TabContent entries={tab.children} page={page} />
            </Tab>
          ))}
        </Tabs>
      </BrandContainer>
    </View>
  )
}
export type PublishedTabs = {
  /** The published tabs. */
  children?: PublishedItem[]
  tabsTitle?: string
  /** "terciary" numbers the tabs, on pictures. */
  tabsStyle?: string
  /** A published switch. */
  tabsJustify?: unknown
  tabsInitialPage?: number | string
  backgroundColor?: string
}
type ZembaNavigationTabsProps = PublishedTabs & BlockProps

/** A tab that opens with a showcase may lead on to more of its products. */
function actionOf(tab: PublishedItem | undefined) {
  const showcase = tab?.children?.[0]
  if (showcase?.type !== 'zemba-vitrine') return undefined
  const { buttonText: title, buttonLink } = textsOf(showcase)
  return title && buttonLink ? { title, showcase } : undefined
}

const wide: ViewStyle = { width: '100%' }

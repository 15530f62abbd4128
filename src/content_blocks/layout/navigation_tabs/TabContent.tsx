import { createElement, type ReactNode } from 'react'
import { View } from 'react-native'
import { Factory, type PublishedItem } from '../../../content_engine'
import { Tab, Tabs } from '../../../design_kit'
import { HotsiteService } from '../../../listing'
import { CoverWithPins } from '../../media/banner/CoverWithPins'
import { ZembaCarousel } from '../../showcases/carousel/ZembaCarousel'
import { gridInSection } from '../grid/gridInSection'
import { Grid } from '../Grid'
import { NavigationTabsList } from './NavigationTabsList'
import { logTab, type TabsPage } from './TabsPage'

/** What stands under a tab: published blocks of any kind, or further tabs. */
export function TabContent({ entries, page, full = false }: TabContentProps) {
  if (!Array.isArray(entries)) return null
  const present = entries.filter(Boolean)
  if (present[0]?.type === 'tab-versao-1') return <InnerTabs tabs={present} page={page} />
  return present.map((entry, index) => {
    const Block = blocks.get(entry.type)?.() ?? OtherBlock
    return createElement(Block, { key: entry._id ?? index, entry, page, full })
  })
}
type TabContentProps = {
  entries?: PublishedItem[]
  page: TabsPage
  /** The content has the whole pane; under an inner tab it is brief. */
  full?: boolean
}

function InnerTabs({ tabs, page }: { tabs: PublishedItem[]; page: TabsPage }) {
  return (
    <Tabs justify={false} spacing={null} onTabChange={(index) => logTab(page, tabs[index])}>
      {tabs.map((tab, index) => (
        <Tab
          key={tab._id ?? index}
          heading={tab.tabText as string}
          icon={tab.tabIcon as string}
          style={{ paddingTop: 10 }}
        >
          <TabContent entries={tab.children} page={page} />
        </Tab>
      ))}
    </Tabs>
  )
}

type BlockInputs = { entry: PublishedItem; page: TabsPage; full: boolean }

const blocks = new Map<unknown, () => (inputs: BlockInputs) => ReactNode>([
  ['zemba-navigation-tabs-cover', () => Cover],
  ['zemba-navigation-tabs-list', () => DepartmentList],
  ['zemba-navigation', () => PictureGrid],
  ['zemba-content', () => Stack],
  ['zemba-carousel', () => ProductCarousel],
])

const Cover = ({ entry, page }: BlockInputs) => <CoverWithPins {...page}>{entry}</CoverWithPins>

const DepartmentList = ({ entry, page, full }: BlockInputs) => (
  <NavigationTabsList type={full ? 'full' : undefined} department={page.department} onPress={page.onPress}>
    {entry}
  </NavigationTabsList>
)

function PictureGrid({ entry, page }: BlockInputs) {
  const publication = { component: entry }
  const items = HotsiteService.getNestedItems(publication) ?? []
  return (
    <Grid
      items={items}
      numberOfColumns={columnsFor(items.length)}
      hotsite={publication}
      configs={page.configs}
      onPress={page.onPress}
      noGlobalStyle
    />
  )
}

const columnsFor = (count: number) => (count % 3 === 0 ? 3 : count <= 2 ? 1 : 2)

const Stack = ({ entry, page }: BlockInputs) => (
  <View>
    <TabContent entries={entry.children} page={page} full />
  </View>
)

const ProductCarousel = ({ entry, page }: BlockInputs) => (
  <ZembaCarousel hotsite={{ component: entry }} content={entry} configs={page.configs} ignoreStyle />
)

const OtherBlock = ({ entry, page }: BlockInputs) => (
  <Factory
    screenName={page.screenName}
    componentData={gridInSection(entry)}
    configs={page.configs}
    onPress={page.onPress}
  />
)

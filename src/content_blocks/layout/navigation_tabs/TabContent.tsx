/*
 * Draws what stands under a tab and repeats itself for each deeper level. A list of tabs goes to
 * InnerTabs, which puts another TabContent under each heading; a list of other blocks goes to
 * drawPublished entry by entry, and there the recursion ends.
 */
import { Fragment } from 'react'
import { drawPublished, textsOf, type PublishedItem, type PublishedPage } from '../../../content_engine'
import { Tab, Tabs } from '../../../design_kit'
import { sectionWidth } from '../section/sectionWidth'
import { logTab } from './logTab'

/** What stands under a tab: published blocks of any kind, or further tabs. */
export function TabContent({ entries, page }: TabContentProps) {
  if (!Array.isArray(entries)) return null
  const present = entries.filter(Boolean)
  // The first entry decides for the whole list: behind a leading tab, entries of other types are
  // drawn as tabs too.
  if (present[0]?.type === 'tab-versao-1') return <InnerTabs tabs={present} page={page} />
  // The index keeps the keys apart where an _id is missing or comes twice.
  return present.map((entry, index) => (
    <Fragment key={`${entry._id}${index}`}>
      {drawPublished(entry, { ...page, width: sectionWidth() })}
    </Fragment>
  ))
}
type TabContentProps = { entries?: PublishedItem[]; page: PublishedPage }

function InnerTabs({ tabs, page }: { tabs: PublishedItem[]; page: PublishedPage }) {
  return (
    <Tabs justify={false} spacing={null} onTabChange={(index) => logTab(page, tabs[index])}>
      {tabs.map((tab, index) => {
        const { tabText, tabIcon } = textsOf(tab)
        return (
          <Tab key={tab._id ?? index} heading={tabText} icon={tabIcon} style={{ paddingTop: 10 }}>
            <TabContent entries={tab.children} page={{ ...page, place: 'innerTab' }} />
          </Tab>
        )
      })}
    </Tabs>
  )
}

/*
 * Narrows the page's filters to those that the published block names and draws a row and a panel
 * for each. The id of the open panel and the search text live here, while the choices stay in the
 * filters that the page passes in. A chosen option goes up through onFilterChange and comes back
 * as a new `filters` value, which refreshes badges, panels and the button. Closing a panel reports
 * through onFilterDone.
 */
import { useState } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandCard } from '../../brand_views'
import { PublicationLabel, type BlockProps, type PublishedItem } from '../../content_engine'
import { readList } from '../../core/config'
import { logEvent } from '../../core/tracking'
import { Button, Image, Text } from '../../design_kit'
import type { AggregationOption, SearchAggregation } from '../../listing'
import { FurniturePanel } from './FurniturePanel'
import { FurnitureRow } from './FurnitureRow'

/** Leads to the right furniture: a row for each filter that the page offers, whose options open in a panel. */
export function FurnitureSelect(props: FurnitureSelectProps) {
  const { hotsite, configs, component, filters, loadingFilters, onFilterChange, onFilterDone } = props
  // One id for the whole block, so opening a panel closes the one before it.
  const [open, setOpen] = useState<string>()
  // Shared by the panels: a text typed in one is passed to the next one as well.
  const [searchText, setSearchText] = useState('')
  const { mobileImg, aggregationsWhitelist, boxTitle }: FurnitureData = component ?? {}
  // The rows keep the order of `filters`, not that of the whitelist, and the ids must match
  // exactly.
  const groups = (filters ?? []).filter(({ id }) => readList(aggregationsWhitelist).includes(id))
  // This comes after the hooks, which must run in the same order at every render, also while the
  // filters are still missing.
  if (!groups.length) return null

  function select({ id, title, options }: SearchAggregation) {
    // A filter without options has nothing to open, and its press is not logged.
    if (!options?.length) return
    logEvent(`FURNITURE_SELECT_${title}`)
    setOpen(open === id ? undefined : id)
  }
  return (
    <>
      <PublicationLabel configs={configs} publication={hotsite} />
      {mobileImg && <Image src={mobileImg} />}
      <BrandCard style={card}>
        {boxTitle && (
          <Text strong textAlign="center" style={heading}>
            {boxTitle}
          </Text>
        )}
        {groups.map((group) => (
          <View key={group.id}>
            <FurnitureRow group={group} onPress={() => select(group)} />
            <FurniturePanel
              group={group}
              visible={open === group.id}
              searchText={searchText}
              onSearch={setSearchText}
              loading={loadingFilters}
              onChange={onFilterChange}
              onHide={() => {
                // Logs the event once more on closing, so one visit to a panel gives two.
                select(group)
                // Closes the panel even where `select` returned early because the options have run
                // out meanwhile.
                setOpen(undefined)
                onFilterDone(false)
              }}
            />
          </View>
        ))}
        <View style={{ marginTop: 10 }}>
          <Button
            variant="primary"
            value="Quero o meu"
            disabled={!groups.some(({ filtered }) => filtered)}
            onPress={props.scrollToProductList}
          />
        </View>
      </BrandCard>
    </>
  )
}
type FurnitureSelectProps = Pick<BlockProps, 'configs'> & {
  hotsite?: BlockProps['publicationData']
  component?: PublishedItem
  /** The filters of the page's list; what is chosen lives there. */
  filters?: SearchAggregation[]
  loadingFilters?: boolean
  onFilterChange: (option: AggregationOption) => void
  /** Called with false when a panel closes. */
  onFilterDone: (done: boolean) => void
  /**
   * Called by the button, which stays disabled until at least one offered filter is marked as
   * filtered.
   */
  scrollToProductList: () => void
}
type FurnitureData = PublishedItem & {
  mobileImg?: string
  /** The ids of the filters to offer. */
  aggregationsWhitelist?: string[] | string
  boxTitle?: string
}

const card: ViewStyle = { marginHorizontal: 14, marginVertical: 12, padding: 20 }
const heading: TextStyle = { marginBottom: 20, fontSize: 20, color: 'black' }

import { useRef } from 'react'
import { BrandContainer } from '../../../brand_views'
import type { ComponentData } from '../../../core/api'
import { useLoad } from '../../../core/loading'
import { logAnalyticsActionEvent } from '../../../core/tracking'
import {
  askSearch,
  HotsiteService,
  setupProductsRequestEndpoint,
  type HotsiteConfigs,
  type HotsiteScreenState,
  type SearchAggregation,
} from '../../../listing'
import { ToysFilterView } from './ToysFilterView'

/** Finds toys by whom they are for and by their price, among those of the page. */
export function ToysFilterContainer(props: ToysFilterContainerProps) {
  const { component, configs, slugResult, verticalSpace, filters } = props
  const { state } = useLoad('aggregations', async () => filters ?? fetchAggregations(props))
  const opener = useRef({ props: { configs } })
  const track = (action: string, option: string) =>
    logAnalyticsActionEvent(configs.brand, 'brinquedos', `toysfilter:${action}`, { option })
  if (state.status !== 'ready' || !state.data?.length) return null
  return (
    <BrandContainer
      title={component.topTitle as string | undefined}
      style={verticalSpace && { marginVertical: 6 }}
    >
      <ToysFilterView
        component={component}
        aggregations={state.data}
        onChangeOption={({ value }, group) => track(`select-${group}`, value)}
        onBlurPrices={(text, field) => track(field, text)}
        onPressFilterButton={({ path }) =>
          HotsiteService.openToysFilterDeeplink(
            opener.current,
            configs.brand,
            `${path}&chave=zemba_toys_brq`,
            slugResult,
          )
        }
      />
    </BrandContainer>
  )
}

type Listing = Pick<
  HotsiteScreenState,
  'offset' | 'selectedSortBy' | 'hotsiteParams' | 'primeChecked' | 'slugResult' | 'searchTerm'
>
export type ToysFilterContainerProps = Listing & {
  component: ComponentData
  configs: HotsiteConfigs
  verticalSpace?: boolean
  /** What the search offers, where that is known already. */
  filters?: SearchAggregation[]
}

async function fetchAggregations({ configs, ...listing }: ToysFilterContainerProps) {
  const { slugResult, offset, selectedSortBy, primeChecked, searchTerm, hotsiteParams } = listing
  const request = await setupProductsRequestEndpoint(
    configs,
    slugResult,
    offset,
    selectedSortBy,
    primeChecked,
    searchTerm,
    hotsiteParams,
  )
  return request ? (await askSearch(request))?.aggregations : undefined
}

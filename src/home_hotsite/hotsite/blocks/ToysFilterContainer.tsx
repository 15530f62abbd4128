import { BrandContainer } from '../../../brand_views'
import { textsOf, type PublishedItem } from '../../../content_engine'
import { formatMoney } from '../../../core/formats'
import { useLoad } from '../../../core/loading'
import { logAnalyticsActionEvent } from '../../../core/tracking'
import { askSearch, HotsiteService, setupProductsRequestEndpoint, type HotsiteStore } from '../../../listing'
import { ToysFilter, type ToysSearch } from '../../../vertical_widgets'
import { useHotsitePage } from '../state/HotsitePageContext'

/** Finds toys by whom they are for and by their price, among those of the page. */
export function ToysFilterContainer({ component }: { component: PublishedItem }) {
  const page = useHotsitePage()
  const { brand } = page.props.screenProps.configs
  const { state } = useLoad('aggregations', () => fetchAggregations(page))
  const track = (action: string, option: string) =>
    logAnalyticsActionEvent(brand, 'brinquedos', `toysfilter:${action}`, { option })
  if (state.status !== 'ready' || !state.data?.length) return null
  return (
    <BrandContainer title={component.topTitle as string | undefined} style={{ marginVertical: 6 }}>
      <ToysFilter
        {...textsOf(component, ...texts)}
        search={search}
        aggregations={state.data}
        onChangeOption={({ value }, group) => track(`select-${group}`, value)}
        onBlurPrices={(text, field) => track(field, text)}
        onPressFilterButton={({ path }) =>
          HotsiteService.openToysFilterDeeplink(
            page,
            brand,
            `${path}&chave=zemba_toys_brq`,
            page.state.slugResult,
          )
        }
      />
    </BrandContainer>
  )
}

const texts = [
  'boxTitle',
  'genderTitle',
  'ageTitle',
  'priceTitle',
  'priceErrorMessage',
  'filterButtonTitle',
  'girlImage',
  'boyImage',
  'unissexImage',
] as const
const search: ToysSearch = {
  gender: 'dovrik[GENERO]',
  age: 'dovrik[IDADERECOMENDADA]',
  price: 'price_salessolution',
  amount: (text) => formatMoney(text),
}

/** What the search offers for the page's own listing. */
async function fetchAggregations({ props, state }: HotsiteStore) {
  const { slugResult, offset, selectedSortBy, primeChecked, searchTerm, hotsiteParams } = state
  const request = await setupProductsRequestEndpoint({
    configs: props.screenProps.configs,
    record: slugResult,
    offset,
    sortBy: selectedSortBy,
    isPrime: primeChecked,
    searchTerm,
    component: hotsiteParams,
  })
  return request ? (await askSearch(request))?.aggregations : undefined
}

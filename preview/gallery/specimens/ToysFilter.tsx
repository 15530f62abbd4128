import { ToysFilter, type ToysFilterProps } from '../../../src/vertical_widgets'
import { useLoad } from '../../../src/core/loading'
import type { SearchAggregation } from '../../../src/listing'
import { showToast } from '../../../src/platform/toast'
import type { Specimens } from '../specimen'

/** Filter names in the search's answer, with the names that the finder expects. */
const names = new Map([
  ['dovrik[GENERO]', 'extra.GENERO'],
  ['dovrik[IDADERECOMENDADA]', 'extra.IDADERECOMENDADA'],
  ['price_salessolution', 'variation.price'],
])
const toys = encodeURIComponent(JSON.stringify({ id: 'category.id', value: 'brinquedos', fixed: true }))

async function fetchAggregations(signal: AbortSignal) {
  const answer = await fetch(`/worlds/gallery/search/search?limit=1&filter=${toys}`, { signal })
  const { aggregations } = (await answer.json()) as { aggregations: SearchAggregation[] }
  return aggregations.map((one) => ({ ...one, id: names.get(one.id) ?? one.id }))
}

function Finder(look: Partial<ToysFilterProps>) {
  const { state } = useLoad('toys', fetchAggregations)
  if (state.status !== 'ready') return null
  return (
    <ToysFilter
      aggregations={state.data}
      boxTitle="Ache o presente certo"
      genderTitle="Para quem é?"
      ageTitle="Qual é a idade?"
      priceTitle="Quanto quer gastar?"
      girlImage={`${location.origin}/pictures/doll/e88aa8.svg`}
      boyImage={`${location.origin}/pictures/toycar/2f6fd0.svg`}
      unissexImage={`${location.origin}/pictures/teddy/eebc34.svg`}
      onChangeOption={() => undefined}
      onBlurPrices={() => undefined}
      onPressFilterButton={({ path }) => showToast(path)}
      {...look}
    />
  )
}

export const specimens: Specimens = {
  'finds toys by age, for whom and for how much': <Finder />,
  "in the site's look": <Finder app={false} />,
}

import { useState, type ReactNode } from 'react'
import { ImageBackground, View, type ViewStyle } from 'react-native'
import { Button, Text } from '../../design_kit'
import type { AggregationOption, SearchAggregation } from '../../listing'
import { PriceRange } from './PriceRange'
import { setupFiltersResult } from './toysFilters'
import { ToyTile } from './ToyTile'
import {
  canHideButton,
  changeOption,
  offerOf,
  ownSearch,
  validatePrices,
  type GenderImages,
  type PriceField,
  type ToysChoice,
  type ToysGroup,
  type ToysSearch,
} from './toysRules'

/** Whom the toy is for, at which age, and what it may cost. */
export function ToysFilter(props: ToysFilterProps) {
  const { aggregations, app = true, search = ownSearch, backgroundImagePortrait } = props
  const { boxTitle, genderTitle, ageTitle, priceTitle, filterButtonTitle } = props
  const [choice, setChoice] = useState<ToysChoice>(() => ({
    ...offerOf(aggregations, props, search),
    initialPrice: '',
    finalPrice: '',
    showError: false,
  }))
  const offered = JSON.stringify(aggregations)
  const [shown, setShown] = useState(offered)
  if (offered !== shown) {
    setShown(offered)
    setChoice({ ...choice, ...offerOf(aggregations, props, search) })
  }
  const { genders, recommendedAges } = choice
  const change = (changes: Partial<ToysChoice>) => setChoice((now) => ({ ...now, ...changes }))
  if (!genders && !recommendedAges) return null

  function choose(option: AggregationOption, group: ToysGroup) {
    props.onChangeOption(option, group)
    change({ [group]: changeOption(option, choice[group]) })
  }
  function leavePrice(text: string, field: PriceField) {
    props.onBlurPrices(text, field)
    const { minPrice, maxPrice, initialPrice, finalPrice } = choice
    change({
      showError: validatePrices(minPrice, maxPrice, initialPrice, finalPrice),
      [field]: field === 'finalPrice' && !text ? maxPrice : search.amount(text),
    })
  }
  const tiles = (options: AggregationOption[], group: ToysGroup) =>
    options.map((option) => (
      <ToyTile key={option.value} option={option} isRound={app} onPress={() => choose(option, group)} />
    ))
  return (
    <ImageBackground
      source={app ? undefined : { uri: backgroundImagePortrait }}
      style={[form, { backgroundColor: app ? 'white' : '#F1F1F1' }]}
    >
      {Boolean(boxTitle) && (
        <Text size={app ? 'sm' : 'md'} color="dark">
          {boxTitle}
        </Text>
      )}
      {genders && <Group title={genderTitle}>{tiles(genders, 'genders')}</Group>}
      {recommendedAges && <Group title={ageTitle}>{tiles(recommendedAges, 'recommendedAges')}</Group>}
      <Group title={priceTitle}>
        <PriceRange
          choice={choice}
          errorMessage={props.priceErrorMessage}
          onChange={change}
          onLeave={leavePrice}
        />
      </Group>
      <Button
        variant="primary"
        fullWidth
        disabled={canHideButton(choice)}
        value={filterButtonTitle || 'ver brinquedos'}
        onPress={() => props.onPressFilterButton(setupFiltersResult(choice, search, app))}
      />
    </ImageBackground>
  )
}
export type ToysFilterProps = GenderImages & {
  /** What the search of the listing offers. */
  aggregations: SearchAggregation[]
  /** The site's own look and paths, in place of the app's, when it is false. */
  app?: boolean
  search?: ToysSearch
  boxTitle?: string
  genderTitle?: string
  ageTitle?: string
  priceTitle?: string
  priceErrorMessage?: string
  filterButtonTitle?: string
  backgroundImagePortrait?: string
  onChangeOption: (option: AggregationOption, group: ToysGroup) => void
  onBlurPrices: (text: string, field: PriceField) => void
  onPressFilterButton: (result: ReturnType<typeof setupFiltersResult>) => void
}

function Group({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <View style={{ gap: 8 }}>
      {Boolean(title) && (
        <Text size="sm" strong color="dark">
          {title}
        </Text>
      )}
      <View style={row}>{children}</View>
    </View>
  )
}

const form: ViewStyle = { gap: 20, padding: 16 }
const row: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 }

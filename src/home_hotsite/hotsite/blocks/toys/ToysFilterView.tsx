import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import type { ComponentData } from '../../../../core/api'
import { formatMoney } from '../../../../core/formats'
import { Button, Text } from '../../../../design_kit'
import type { AggregationOption, SearchAggregation } from '../../../../listing'
import { PriceRange } from './PriceRange'
import { ToyTile } from './ToyTile'
import {
  canHideButton,
  changeOption,
  getPriceLimits,
  normalizeGenders,
  normalizeRecommendedAges,
  setupFiltersResult,
  validatePrices,
  type PriceField,
  type ToysChoice,
  type ToysGroup,
} from './toysFilterHelpers'

/** Whom the toy is for, at which age, and what it may cost. */
export function ToysFilterView(props: ToysFilterViewProps) {
  const { component, aggregations } = props
  const [choice, setChoice] = useState(() => normalizeProps(aggregations, component))
  const { genders, recommendedAges } = choice
  const change = (changes: Partial<ToysChoice>) => setChoice({ ...choice, ...changes })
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
      [field]: field === 'finalPrice' && !text ? maxPrice : formatMoney(text),
    })
  }
  return (
    <View style={form}>
      {Boolean(component.boxTitle) && (
        <Text size="sm" color="dark">
          {String(component.boxTitle)}
        </Text>
      )}
      {genders && (
        <Group title={component.genderTitle}>
          {genders.map((option) => (
            <ToyTile key={option.value} option={option} onPress={() => choose(option, 'genders')} />
          ))}
        </Group>
      )}
      {recommendedAges && (
        <Group title={component.ageTitle}>
          {recommendedAges.map((option) => (
            <ToyTile key={option.value} option={option} onPress={() => choose(option, 'recommendedAges')} />
          ))}
        </Group>
      )}
      <Group title={component.priceTitle}>
        <PriceRange
          choice={choice}
          errorMessage={component.priceErrorMessage as string | undefined}
          onChange={change}
          onLeave={leavePrice}
        />
      </Group>
      <Button
        variant="primary"
        fullWidth
        disabled={canHideButton(choice)}
        value={String(component.filterButtonTitle || 'ver brinquedos')}
        onPress={() => props.onPressFilterButton(setupFiltersResult(choice))}
      />
    </View>
  )
}
type ToysFilterViewProps = {
  component: ComponentData
  aggregations: SearchAggregation[]
  onChangeOption: (option: AggregationOption, group: ToysGroup) => void
  onBlurPrices: (text: string, field: PriceField) => void
  onPressFilterButton: (result: ReturnType<typeof setupFiltersResult>) => void
}

function normalizeProps(aggregations: SearchAggregation[], component: ComponentData): ToysChoice {
  const { min, max, minFilter } = getPriceLimits(aggregations)
  return {
    genders: normalizeGenders(aggregations, component),
    recommendedAges: normalizeRecommendedAges(aggregations),
    minPrice: min,
    maxPrice: max,
    minPriceFilter: minFilter,
    initialPrice: '',
    finalPrice: '',
    showError: false,
  }
}

function Group({ title, children }: { title: unknown; children: React.ReactNode }) {
  return (
    <View style={{ gap: 8 }}>
      {Boolean(title) && (
        <Text size="sm" strong color="dark">
          {String(title)}
        </Text>
      )}
      <View style={row}>{children}</View>
    </View>
  )
}

const form: ViewStyle = { gap: 20, padding: 16, backgroundColor: 'white' }
const row: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', gap: 8 }

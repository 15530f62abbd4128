/*
 * Shows the controls around a product list: sorting, the postal code search, the furniture filter
 * and the overlay while filters load. The search is drawn from fixed props, one example per state.
 * Sorting and furniture keep their choice in local state, so they respond to a press without a
 * real list.
 */
import { useState } from 'react'
import { View } from 'react-native'
import {
  FilterLoadingOverlay,
  FurnitureSelect,
  SortSelectionCell,
  ZipcodeSearch,
} from '../../../src/content_blocks'
import type { SearchAggregation } from '../../../src/listing'
import type { Specimens } from '../specimen'

const press = () => undefined
const cep = { placeholderText: 'Digite seu CEP', placeholderTextColor: '#ccc', backgroundColor: '#f1f1f1' }
/**
 * The answer for a place that is served; the example adds the title of the done button.
 */
const found = { message: 'Boa notícia! Entregamos aí.', backButtonTitle: 'buscar outro CEP', info: {} }

export const specimens: Specimens = {
  'ways to sort': <Sorts />,
  'postal code': <ZipcodeSearch {...cep} />,
  'postal code being checked': <ZipcodeSearch {...cep} loadingZipcodeSearch />,
  'postal code where the subscription exists': (
    <ZipcodeSearch {...cep} zipcodeSearchResult={{ ...found, doneButtonTitle: 'quero assinar' }} canBePrime />
  ),
  'postal code where it doesn’t': (
    <ZipcodeSearch
      {...cep}
      zipcodeSearchResult={{ message: 'Ainda não chegamos aí.', doneButtonTitle: 'ok, entendi', info: {} }}
    />
  ),
  'choice of furniture': <Furniture />,
  'filters reload': (
    <View style={{ height: 160 }}>
      <FilterLoadingOverlay loading />
    </View>
  ),
}

function Sorts() {
  const [chosen, choose] = useState('Mais Vendidos')
  return ['Menores Preços', 'Mais Vendidos', 'Melhor Avaliados'].map((title) => (
    <SortSelectionCell key={title} title={title} isChecked={title === chosen} onPress={() => choose(title)} />
  ))
}

/**
 * The keys become both the ids of the filters and the whitelist, so the two can't drift apart. The
 * empty group shows a filter without options.
 */
const titles = {
  Ambiente: ['Sala', 'Quarto', 'Cozinha', 'Escritório', 'Área externa'],
  Cor: ['Branco', 'Carvalho', 'Preto', 'Azul'],
  Entrega: [],
}

function Furniture() {
  // One flat list for all groups, so a value that occurred in two groups would be ticked in both.
  const [chosen, setChosen] = useState(['Sala'])
  const filters = Object.entries(titles).map(([title, values]): SearchAggregation => {
    const options = values.map((value) => ({ value, title: value, filtered: chosen.includes(value) }))
    // A group counts as filtered once one of its options is chosen; for the empty group, some
    // gives false.
    return { id: title, title, options, filtered: options.some(({ filtered }) => filtered) }
  })
  // A change toggles the value: with Sala chosen, Azul gives Sala and Azul, and Sala again leaves
  // Azul alone.
  return (
    <FurnitureSelect
      component={{
        mobileImg: '/pictures/banner/750x260/8a4b2f/sofa/Casa nova/encontre o móvel certo.svg',
        aggregationsWhitelist: Object.keys(titles),
        boxTitle: 'O que você procura?',
      }}
      filters={filters}
      onFilterChange={({ value }) =>
        setChosen(chosen.includes(value) ? chosen.filter((one) => one !== value) : [...chosen, value])
      }
      onFilterDone={press}
      scrollToProductList={press}
    />
  )
}

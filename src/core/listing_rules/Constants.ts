import { SEARCH_PARAM } from '../links'

/** Keys, labels and query pieces that listings and the search back end agree on. */
export const Constants = {
  DEFAULT_TIMEOUT: 10000,

  LOWER_PRICE_KEY_V1: 'lowerPrice',
  BIGGER_PRICE_KEY_V1: 'biggerPrice',
  MORE_RELEVANT_KEY_V1: 'moreRelevant',
  BEST_SELLERS_KEY_V1: 'bestSellers',
  BEST_RATED_KEY_V1: 'bestRated',
  LOWER_PRICE_KEY_V2: 'lowerPrice',
  BIGGER_PRICE_KEY_V2: 'higherPrice',
  MORE_RELEVANT_KEY_V2: 'relevance',
  BEST_SELLERS_KEY_V2: 'topSelling',
  BEST_RATED_KEY_V2: 'rating',
  LOWER_PRICE_VALUE: 'Menores Preços',
  BIGGER_PRICE_VALUE: 'Maiores Preços',
  MORE_RELEVANT_VALUE: 'Mais Relevantes',
  BEST_SELLERS_VALUE: 'Mais Vendidos',
  BEST_RATED_VALUE: 'Melhor Avaliados',
  SORT_TITLE: 'Ordenar por',

  SAVED_CUSTOMER_CLUSTERS_IDS_PREFIX: '@EXPLORE_SAVED_CUSTOMER_CLUSTERS_IDS:',
  SHOW_MORE_OPTIONS: 'show_more_options',

  SOURCE_QUODRA: 'source=quodra',
  SOURCE_TIRVU: 'source=tirvu',
  SOURCE_VESMER: 'source=vesmer',
  SOURCE_VESMER_HOTSITE: 'source=vesmerhotsite',
  ORIGIN_QUODRA: 'origem=quodra',
  ORIGIN_TIRVU: 'origem=tirvu',
  ORIGIN_VESMER: 'origem=vesmer',
  ORIGIN_VESMER_HOTSITE: 'origem=vesmerhotsite',

  SEARCH_PREFIX: 'busca?s_term=',
  SEARCH_PARAM,
  AGGREGATION_PARAM: '&aggregation={"disable":true}',
  AGGREGATION_ENCODED_PARAM: '&aggregation=%7B%22disable%22:true%7D',
  PRIME_FILTER_ID: '"id":"entrega","value":"prime"',
  PRIME_FILTER: '&filter={"id":"entrega","value":"prime","fixed":true}',
  ONE_DAY_DELIVERY_PARAM: '&oneDayDelivery=true',
  PRE_SALE_FILTER: '&filter={"id":"presale","value":"true","fixed":true}',
  WORLD_PRODUCTS_TAG: 'produtos mundo',
  STORY_CARD_PRESSED: 'story:cardPressed',
} as const

import type { ComponentType } from 'react'
import { VariationScreen } from '../variations/VariationScreen'
import { MoreOffersScreen } from '../more_offers/MoreOffersScreen'
import { InstallmentsScreen } from '../payments/InstallmentsScreen'
import { PickupServiceCenterScreen } from '../pickup_stores/pickup/PickupServiceCenterScreen'
import { PickupStoreScreen } from '../pickup_stores/pickup/PickupStoreScreen'
import { QuestionScreen } from '../questions/QuestionScreen'
import { QuestionsScreen } from '../questions/QuestionsScreen'
import { DescriptionScreen } from '../description/DescriptionScreen'
import { SpecificationScreen } from '../description/SpecificationScreen'
import { ReportScreen } from '../report/ReportScreen'
import { ReviewFormScreen } from '../reviews/form/ReviewFormScreen'
import { ReviewsScreen } from '../reviews/ReviewsScreen'
import type { PageDispatch } from '../store/productState'
import type { RouteParams } from '../store/navigation'
import { TestProductNavigator } from './test_products/TestProductNavigator'
import { ProductScreen } from './ProductScreen'

type Context = { dispatch: PageDispatch }
type Loader = (context: Context) => unknown
/** A screen with the loaders that run when a page opens on it: first `fetch`, then `defer`. */
type RouteScreen = ComponentType<{ params: RouteParams }> & {
  readonly fetch?: readonly Loader[]
  readonly defer?: readonly Loader[]
}
export type Routes = Readonly<Record<string, () => RouteScreen>>

/** The page's screens by route name. */
export const routesComponents: Routes = {
  navigation: () => TestProductNavigator,
  produto: () => ProductScreen,
  avaliacao: () => ReviewFormScreen,
  denuncie: () => ReportScreen,
  variacao: () => VariationScreen,
  avaliacoes: () => ReviewsScreen,
  pegueNaLoja: () => PickupStoreScreen,
  pegueNaOficina: () => PickupServiceCenterScreen,
  qna: () => QuestionScreen,
  perguntas: () => QuestionsScreen,
  parcelamento: () => InstallmentsScreen,
  descricao: () => DescriptionScreen,
  especificacao: () => SpecificationScreen,
  parceiros: () => MoreOffersScreen,
}

export const screenOf = (routes: Routes, name = '') =>
  Object.hasOwn(routes, name) ? routes[name]?.() : undefined

/** Runs a screen's loaders. */
export async function runLoaders(routes: Routes, name: string | undefined, context: Context) {
  const screen = screenOf(routes, name)
  for (const loaders of [screen?.fetch, screen?.defer])
    await Promise.all((loaders ?? []).map((load) => load(context)))
}

import type { ScreenProperties } from '../core/config'
import { featureRegistry, type FeatureRoot } from './featureRegistry'

/** The fixed names that the shell opens, in the order of their registration, each with its feature. */
const features = {
  Home: 'Home',
  Hotsite: 'Hotsite',
  Menu: 'Department',
  ProductList: 'Home',
  Search: 'Search',
  Dorer: 'Dorer',
  Wishlist: 'Wishlist',
  ProductPage: 'ProductPage',
  Finance: 'Finance',
  MyAccount: 'MyAccount',
  Basket: 'Basket',
  Inbox: 'Inbox',
} as const

export const screenNames = Object.keys(features) as (keyof typeof features)[]

/** The feature root that a screen's settings name. */
export function screenRoot(name: string): FeatureRoot {
  if (!Object.hasOwn(features, name)) throw new Error(`Módulo desconhecido ${name}`)
  return featureRegistry[features[name as keyof typeof features]]()
}

type Handover = (properties: ScreenProperties) => object
const twice: Handover = (properties) => ({ ...properties, screenProps: properties })
const handovers: Record<string, Handover> = {
  Home: twice,
  ProductList: twice,
  Hotsite: (properties) => ({ screenProps: properties }),
  // A shell may open the page by its name alone. It then shows this product, for without an id it has nothing to load.
  ProductPage: (properties) => ({ routeName: 'produto', id: '129610467', ...properties }),
}

/** The screen's properties in the form that its feature's root takes them. */
export const rootProperties: Handover = (properties) =>
  handovers[properties.configs.module_name]?.(properties) ?? properties

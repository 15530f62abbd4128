import type { ComponentType } from 'react'
import { MyAccount } from '../account'
import { BasketApp } from '../basket'
import { EmptyView } from '../core/brand'
import { Finance, Home, Hotsite } from '../home_hotsite'
import { Inbox } from '../inbox'
import { Department } from '../menu'
import { ProductPage } from '../product_page'
import { Dorer } from '../subscription'
import { Wishlist } from '../wishlist'

/** Each root declares the properties that it reads. */
export type FeatureRoot = ComponentType<never>

/** The root of each feature. A feature's code runs when its root is first asked for. */
export const featureRegistry = {
  Basket: (): FeatureRoot => BasketApp,
  Department: (): FeatureRoot => Department,
  Finance: (): FeatureRoot => Finance,
  Home: (): FeatureRoot => Home,
  Hotsite: (): FeatureRoot => Hotsite,
  Dorer: (): FeatureRoot => Dorer,
  ProductPage: (): FeatureRoot => ProductPage,
  Search: (): FeatureRoot => EmptyView,
  Wishlist: (): FeatureRoot => Wishlist,
  MyAccount: (): FeatureRoot => MyAccount,
  Inbox: (): FeatureRoot => Inbox,
}

import { useState, type ComponentType } from 'react'
import { Text } from '../../brand_views'
import type { ScreenProperties } from '../../core/config'
import { ProductListScreen } from '../product_list/ProductListScreen'
import { HomeTemplate } from './HomeTemplate'

const templates = new Map<string | undefined, () => ComponentType<never>>([
  ['Home', () => HomeTemplate],
  ['ProductList', () => ProductListScreen],
])

/** The root of the home and of product lists, which the shell opens by two names. It keeps its first properties. */
export function Home(properties: Partial<ScreenProperties>) {
  const [opened] = useState(properties)
  const Template = templates.get(opened.configs?.module_name)?.() as ComponentType<object> | undefined
  return Template ? <Template {...opened} /> : <Text>Template desconhecido</Text>
}

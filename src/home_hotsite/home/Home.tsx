import type { ComponentType } from 'react'
import { Text } from '../../brand_views'
import type { ScreenProperties } from '../../core/config'
import { HomeTemplate } from './HomeTemplate'

const templates = new Map<string, () => ComponentType<never>>([['Home', () => HomeTemplate]])

/** The root of the home page and of product lists, which the shell opens by two names. */
export function Home(properties: ScreenProperties) {
  const Template = templates.get(properties.configs.module_name)?.() as ComponentType<object> | undefined
  return Template ? <Template {...properties} /> : <Text>Template desconhecido</Text>
}

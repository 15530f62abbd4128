/*
 * Draws a brand's own screen inside the common frame, which calls draw once the configuration is
 * in place.
 */
import { createElement } from 'react'
import type { ScreenProperties } from '../core/config'
import { brandScreen } from './brandScreens'
import { ScreenFrame } from './ScreenFrame'
import { registerSecondName } from './secondNames'

/** The component that is registered for the brand's own screens. */
export function BrandScreenHost(properties: ScreenProperties) {
  function draw() {
    const Root = brandScreen(properties.configs)
    // Reached only when a screen was found, as a failure above ends the drawing.
    registerSecondName(properties.configs.module_name, BrandScreenHost)
    return createElement(Root, properties)
  }
  return <ScreenFrame properties={properties} draw={draw} />
}

import type { ComponentType } from 'react'
import type { ScreenProperties } from '../core/config'
import { ScreenFrame } from './ScreenFrame'
import { rootProperties, screenRoot } from './screenRoot'
import { registerSecondName } from './secondNames'

/** The component that is registered for all common screens; the screen's settings say which feature to draw. */
export function ScreenHost(properties: ScreenProperties) {
  const name = properties.configs.module_name
  function draw() {
    const Root = screenRoot(name) as ComponentType<object>
    registerSecondName(name, ScreenHost)
    return <Root {...rootProperties(properties)} />
  }
  return <ScreenFrame properties={properties} draw={draw} />
}

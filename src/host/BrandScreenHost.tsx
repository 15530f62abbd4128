import { createElement } from 'react'
import { ConfigContext, installConfig, type ScreenProperties } from '../core/config'
import { ShellScreen } from '../core/shell'
import { brandScreen } from './brandScreens'

/** Answers the names of the brand's own screens, which bring their own theme. */
export function BrandScreenHost(properties: ScreenProperties) {
  'use no memo' // Each render must put this screen's configuration in place for the services.
  const config = installConfig(properties.remoteConfigs)
  return (
    <ConfigContext value={config}>
      <ShellScreen id={properties.configs.screen_id}>
        {createElement(brandScreen(properties.configs), properties)}
      </ShellScreen>
    </ConfigContext>
  )
}

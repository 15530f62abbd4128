import { createElement } from 'react'
import { ConfigContext, installConfig, type ScreenProperties } from '../core/config'
import { ThemeProvider } from '../design_kit'
import { screenRoot } from './screenRoot'

/** Answers the registered screen names; the screen's settings say which feature to draw. */
export function ScreenHost(properties: ScreenProperties) {
  'use no memo' // Each render must put this screen's configuration in place for the services.
  const config = installConfig(properties.remoteConfigs, globalThis.appInfo.appVersion)
  return (
    <ConfigContext value={config}>
      <ThemeProvider theme={{ brand: properties.configs.brand }}>
        {createElement(screenRoot(properties.configs.module_name), properties)}
      </ThemeProvider>
    </ConfigContext>
  )
}

import type { ComponentType } from 'react'
import { Placeholder } from '../brand_views'
import { BlockBoundary } from '../content_engine'
import { ConfigContext, installConfig, type ScreenProperties } from '../core/config'
import { ShellScreen } from '../core/shell'
import { ThemeProvider } from '../design_kit'
import { rootProperties, screenRoot } from './screenRoot'
import { registerSecondName } from './secondNames'

/** What shows where a screen breaks. */
const drawAnew = (retry: () => void) => <Placeholder onRetry={retry} />

/** Answers the registered screen names; the screen's settings say which feature to draw. */
export function ScreenHost(properties: ScreenProperties) {
  'use no memo' // Each render must put this screen's configuration in place for the services.
  const config = installConfig(properties.remoteConfigs)
  const Root = screenRoot(properties.configs.module_name) as ComponentType<object>
  registerSecondName(properties.configs.module_name, ScreenHost)
  return (
    <ConfigContext value={config}>
      <ShellScreen id={properties.configs.screen_id}>
        <ThemeProvider theme={{ brand: properties.configs.brand }}>
          <BlockBoundary name={properties.configs.module_name} fallback={drawAnew}>
            <Root {...rootProperties(properties)} />
          </BlockBoundary>
        </ThemeProvider>
      </ShellScreen>
    </ConfigContext>
  )
}

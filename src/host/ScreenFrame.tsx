import type { ReactNode } from 'react'
import { Placeholder } from '../brand_views'
import { ConfigContext, installConfig, type ScreenProperties } from '../core/config'
import { BlockBoundary } from '../core/failures'
import { BrokenScreen } from '../core/navigation'
import { ReadableStatusBar, ShellScreen } from '../core/shell'
import { ThemeProvider } from '../design_kit'
import { SafeArea } from '../platform/SafeArea'
import { TouchGuard } from '../platform/TouchGuard'
import { screenEdges } from './screenEdges'

/** What every screen stands in: its configuration, its place among the shell's screens, and what shows where it breaks. */
export function ScreenFrame({ properties, draw }: ScreenFrameProps) {
  'use no memo' // Each render must put this screen's configuration in place for the services.
  const { configs, remoteConfigs } = properties
  const config = installConfig(remoteConfigs)
  const screen = draw()
  const edges = screenEdges(configs.module_name)
  return (
    <ConfigContext value={config}>
      <ShellScreen id={configs.screen_id}>
        <TouchGuard>
          <ThemeProvider theme={{ brand: configs.brand }}>
            <BlockBoundary name={configs.module_name} fallback={drawAnew}>
              <BrokenScreen value={drawAnew}>
                {edges ? (
                  <SafeArea {...edges}>
                    <ReadableStatusBar on={edges.top} />
                    {screen}
                  </SafeArea>
                ) : (
                  screen
                )}
              </BrokenScreen>
            </BlockBoundary>
          </ThemeProvider>
        </TouchGuard>
      </ShellScreen>
    </ConfigContext>
  )
}
type ScreenFrameProps = {
  properties: ScreenProperties
  /** Called with the configuration in place. What fails here is a fault of the build, and nothing hides it. */
  draw: () => ReactNode
}

const drawAnew = (retry: () => void) => <Placeholder onRetry={retry} />

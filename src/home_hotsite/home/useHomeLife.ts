import { useEffect, useEffectEvent } from 'react'
import { forgetLastCoupon } from '../../content_blocks'
import { BrandManager } from '../../core/brand'
import { useConfig } from '../../core/config'
import { leaveBreadcrumb } from '../../core/links'
import { useConnected, useCustomerChange } from '../../core/session'
import { EventManager, useAppearances } from '../../core/shell'
import { logAnalyticsEventOnHomeLoad } from '../../core/tracking'
import { osName } from '../../platform/os'
import { HomeService } from './HomeService'
import type { HomeStore } from './homeStore'

/**
 * Loads the home when it opens; again when the app comes to view with content that has grown old; and when the
 * connection is back, without which a load failed.
 */
export function useHomeLife(home: HomeStore) {
  useViewReports(home.props.configs.screen_id)
  const minutes = Number(useConfig('home').updateIntervalMin) || 30

  useCustomerChange(() => HomeService.changeCustomer(home))

  const open = useEffectEvent(() => {
    leaveBreadcrumb('HomeTemplate didMount', { type: 'log' })
    EventManager.sendEvent('homeDidLoad', {})
    if (!home.props.configs.no_cache) void HomeService.loadHomeFromCache(home)
    void HomeService.loadWidgetCopies(home)
    void HomeService.loadHome(home)
    forgetLastCoupon()
  })
  const refresh = useEffectEvent(() => {
    const age = Date.now() - home.getState().lastTessikUpdate
    if (age > minutes * 60_000) void HomeService.loadHome(home)
  })

  const goOn = useEffectEvent(() => {
    if (home.getState().tessikError) void HomeService.loadHome(home)
  })
  const connected = useConnected()
  useEffect(() => {
    if (connected) goOn()
  }, [connected])

  useEffect(() => {
    open()
    let following: { remove: () => void } | undefined
    // Skips the appearance of the home itself, which is reported a moment after it opened.
    const start = setTimeout(() => {
      following = EventManager.addViewDidAppearListener(() => refresh())
    }, 300)
    return () => {
      home.loads.cancel()
      clearTimeout(start)
      following?.remove()
    }
  }, [home])
}

/** On iOS the home reports its own views; elsewhere the shell does. */
function useViewReports(screenId?: string) {
  const isOurs = osName === 'ios'
  const report = () => logAnalyticsEventOnHomeLoad(BrandManager.brand)
  useAppearances(isOurs ? screenId : undefined, report)
  const reportOpening = useEffectEvent(() => isOurs && report())
  useEffect(() => void reportOpening(), [])
}

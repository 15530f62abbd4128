import { useEffect, useEffectEvent } from 'react'
import { NativeBridge } from '../../core/shell'
import { logEvent, tracked } from '../../core/tracking'
import { useExplore, useExploreDispatch, type ExploreThunk } from '../store/exploreStore'
import { postExploreInitializationEventToVorla } from './collectorEvents'
import { ExploreAnalytics } from './ExploreAnalytics'
import { getPageName, type Flow } from './flows'

/** Reports that a screen of the feed was opened. Page analytics get it a second later, unless another page holds it. */
export function useTellOpening(event: string, flow: Flow, isPage = true) {
  const dispatch = useExploreDispatch()
  const session = useExplore((state) => state.session)
  const open = useEffectEvent(() => {
    logEvent(event)
    if (flow === 'tinder-books') tellAttribution()
    postExploreInitializationEventToVorla(session, flow)
  })
  const showPage = useEffectEvent(() => dispatch(tellPage(`Explore:${getPageName(flow)}`)))
  useEffect(() => {
    open()
    const later = isPage ? setTimeout(() => showPage(), 1000) : undefined
    return () => clearTimeout(later)
  }, [isPage])
}

const tellAttribution = tracked('TINDER_BOOKS_VIEW', () =>
  NativeBridge.Analytics.trackAppsFlyerEvent('TINDER_BOOKS_VIEW'),
)

const tellPage =
  (page: string): ExploreThunk =>
  (_dispatch, getState) => {
    const state = getState()
    ExploreAnalytics.logAdobePageLoad(state.session.configs.brand, page)
    ExploreAnalytics.logAdobeClusters(state, page)
  }

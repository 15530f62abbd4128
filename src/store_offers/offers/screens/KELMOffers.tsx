/*
 * Runs the screen of all offers: it loads them, waits for the introduction's pages and then shows
 * the list, with any pages in a dialog over it. One store serves both the introduction and the
 * onboarding. When the screen appears again, the offers are loaded anew.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { LoadingSpinner, Placeholder } from '../../../brand_views'
import type { ScreenConfigs } from '../../../core/config'
import { leaveBreadcrumb } from '../../../core/links'
import { EventManager } from '../../../core/shell'
import { FullDialog, SafeAreaView } from '../../../design_kit'
import { KelmOffersStore, type OfferSettings } from '../activation/KelmOffersStore'
import { fetchAllOffers } from '../KelmOffersAnswer'
import { useOfferAnswer } from '../useOfferAnswer'
import { KelmOffersOnboarding } from './KelmOffersOnboarding'
import { OfferList } from './OfferList'
import { trackOffersShown } from './trackOffersShown'
import { useIntroduction } from './useIntroduction'

/** All offers of the physical stores. The first visit begins with pages that explain them. */
export function KELMOffers({ configs }: { configs: ScreenConfigs & OfferSettings }) {
  // Made once, on the first render; a later `configs` object doesn't replace it.
  const [store] = useState(() => new KelmOffersStore(configs))
  const { pages, isAwaited } = useIntroduction(store)
  const [isOnboarded, setOnboarded] = useState(false)
  const showsOnboarding = pages.length > 0 && !isOnboarded
  const closeOnboarding = () => setOnboarded(true)

  const { state, isLoading, reload, retry } = useOfferAnswer(loadOffers)
  useOpening()
  // No reload starts while a load is running or while the explaining pages are open.
  useReappearance(() => {
    if (!isLoading && !showsOnboarding) reload()
  })

  // Waiting for the pages too keeps the list from showing for a moment before the dialog covers
  // it. A failed load also shows only after that wait.
  if (state.status === 'loading' || isAwaited) return <LoadingSpinner />
  if (state.status === 'failed') return <Placeholder onRetry={retry} />
  return (
    <>
      <OfferList answer={state.data.answer} configs={configs} />
      <FullDialog
        aria-label="Como funcionam os descontos"
        animationType="slide"
        visible={showsOnboarding}
        onClose={closeOnboarding}
      >
        <SafeAreaView style={{ flex: 1, backgroundColor: 'white' }}>
          <KelmOffersOnboarding pages={pages} storage={store} onClose={closeOnboarding} />
        </SafeAreaView>
      </FullDialog>
    </>
  )
}

/**
 * Reports the offers after each load that gives an answer, reloads included.
 */
async function loadOffers() {
  const answer = await fetchAllOffers('kelm')
  if (answer) trackOffersShown(answer)
  return answer
}

const useOpening = () => useEffect(() => leaveBreadcrumb('KELM home didMount', { type: 'log' }), [])

/** Tells each time that the customer comes back to the screen. */
function useReappearance(onAppear: () => void) {
  // Calls the latest `onAppear`, so the listener is added once and still sees the current
  // `isLoading` and `showsOnboarding`.
  const tell = useEffectEvent(onAppear)
  useEffect(() => {
    const following = EventManager.addViewDidAppearListener(({ module_name, configs }) => {
      if ((module_name ?? configs?.module_name) === 'KELMOffers') tell()
    })
    return () => following.remove()
  }, [])
}

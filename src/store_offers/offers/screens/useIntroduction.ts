import { useEffect, useState } from 'react'
import { readRecords, readText } from '../../../core/answers'
import { publishedIn, TessikService } from '../../../core/api'
import { orElse } from '../../../core/failures'
import { useLoad } from '../../../core/loading'
import type { KelmOffersStore } from '../activation/KelmOffersStore'
import type { OnboardingContent } from './OnboardingPage'

const none: OnboardingContent[] = []

/**
 * The pages that explain the offers on the first visit. The offers wait up to two seconds for them. Pages that fail to
 * load show on the next visit.
 */
export function useIntroduction(store: KelmOffersStore) {
  const { state } = useLoad(null, async () =>
    (await store.shouldShowOnboarding())
      ? orElse('Apresentação das ofertas sem páginas', none, fetchPages)
      : none,
  )
  const [isLate, setLate] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), 2000)
    return () => clearTimeout(timer)
  }, [])
  return {
    pages: state.status === 'ready' ? state.data : none,
    isAwaited: state.status === 'loading' && !isLate,
  }
}

async function fetchPages(): Promise<OnboardingContent[]> {
  const published = await new TessikService('kelmapp').fetchPublications('kelm/onboarding')
  return readRecords(publishedIn(published, 'onboarding')?.component?.children, (page) => ({
    page_image: readText(page.page_image),
    page_title: readText(page.page_title),
    page_description: readText(page.page_description),
  }))
}

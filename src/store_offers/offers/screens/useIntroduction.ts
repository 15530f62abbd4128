import { readRecords, readText } from '../../../core/answers'
import { publishedIn, TessikService } from '../../../core/api'
import { orElse } from '../../../core/failures'
import { useLoad } from '../../../core/loading'
import { inTime } from '../../../core/timing'
import type { KelmOffersStore } from '../activation/KelmOffersStore'
import type { OnboardingContent } from './OnboardingPage'

const none: OnboardingContent[] = []

/**
 * The pages that explain the offers to who comes for the first time; none until it is known whether there are any. The
 * offers don't wait for those that can't be had: they come on the next visit.
 */
export function useIntroduction(store: KelmOffersStore) {
  const { state } = useLoad(null, async () =>
    (await store.shouldShowOnboarding())
      ? inTime(orElse('Apresentação das ofertas sem páginas', none, fetchPages), none)
      : none,
  )
  if (state.status === 'loading') return undefined
  return state.status === 'ready' ? state.data : none
}

async function fetchPages(): Promise<OnboardingContent[]> {
  const published = await new TessikService('kelmapp').fetchPublications('kelm/onboarding')
  return readRecords(publishedIn(published, 'onboarding')?.component?.children, (page) => ({
    page_image: readText(page.page_image),
    page_title: readText(page.page_title),
    page_description: readText(page.page_description),
  }))
}

import { useRef, useState } from 'react'
import { VorlaService } from '../../core/api'
import { BrandManager } from '../../core/brand'
import { useConfig } from '../../core/config'
import { openStoreReviewLink } from '../../core/links'
import { useWrittenState } from '../../core/loading'
import { callShell } from '../../core/shell'
import { roadOf, type Slide } from './road'
import { surveyTexts } from './texts'

type State = {
  slides: Slide[]
  /** The slide that shows. */
  page: number
  /** -1 for none yet. */
  score: number
  /** What the customer would like to see improved. */
  suggestion: string
}
const start: State = { slides: ['score', 'message'], page: 0, score: -1, suggestion: '' }

const openRating = () => callShell('ShellEventManager', 'openInAppRating')

/** The survey's state, and what its slides do. Each slide is answered once: a second press in the same instant does nothing. */
export function useSurvey({ screen, customerId, onRecorded }: SurveyOptions) {
  const rating = useConfig('npsInAppRating')
  const storeReview = useConfig('npsPromoterStoreReview')
  const hasRating = rating.enabled === true
  const [state, write, read] = useWrittenState(start)
  const [events] = useState(() => new VorlaService(screen))
  const isRecorded = useRef(false)

  function goOnFrom(slide: Slide, changes?: Partial<State>) {
    const now = read()
    if (now.slides[now.page] !== slide) return false
    write({ ...now, ...changes, page: now.page + 1 })
    return true
  }
  async function record() {
    if (isRecorded.current) return
    isRecorded.current = true
    const { score, suggestion } = read()
    const { success } = await events.postNPSEvent(customerId, score, suggestion, screen)
    isRecorded.current = success
    if (success) onRecorded()
  }
  const recordReview = (answer: 'SIM' | 'NÃO') =>
    events.postNPSReview(customerId, read().score, answer, screen)

  return {
    ...state,
    /** Marks a score, which `giveScore` then takes. */
    markScore: (score: number) => write({ ...read(), score }),
    giveScore: (score: number) => {
      if (score < 0) return
      const { slides, opensRating, isComplete } = roadOf(score, {
        asksForReview: storeReview.enabled === true && Boolean(surveyTexts[BrandManager.brand].review),
        ratesAtOnce: hasRating && rating.extras?.evaluateButtonEnabled !== true,
      })
      if (!goOnFrom('score', { slides, score })) return
      if (opensRating) openRating()
      if (isComplete) void record()
    },
    write: (suggestion: string) => write({ ...read(), suggestion }),
    sendSuggestion: () => {
      if (read().suggestion && goOnFrom('question')) void record()
    },
    refuseReview: () => {
      if (!goOnFrom('review')) return
      void record()
      void recordReview('NÃO')
    },
    review: async () => {
      if (!goOnFrom('review')) return
      if (hasRating) openRating()
      else void openStoreReviewLink()
      const { success } = await recordReview('SIM')
      if (success) await record()
    },
  }
}
type SurveyOptions = {
  /** The name of the screen that asks. */
  screen: string
  customerId: string
  /** The event collector has taken the score. */
  onRecorded: () => void
}
export type Survey = ReturnType<typeof useSurvey>

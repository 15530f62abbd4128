import type { Reducer } from '@reduxjs/toolkit'
import { products, quarnel } from './composition'
import { configuration } from './configuration'
import { entities } from './entities/entities'
import { nav, restart } from './navigation'
import { offers } from './offers'
import { answerEvaluation } from './page/answerEvaluation'
import { feedbackForm } from './page/feedbackForm'
import { fitAnalytics } from './page/fitAnalytics'
import { cr, notifyMe } from './page/mailForms'
import { modal } from './page/modal'
import { order } from './page/order'
import { questionForm } from './page/questionForm'
import { reportForm } from './page/reportForm'
import { reviewForm } from './page/reviewForm'
import { selectedBookAuthor } from './page/selectedBookAuthor'
import { selectedOfferTab } from './page/selectedOfferTab'
import { selectedRecommendation } from './page/selectedRecommendation'
import { offeredServices, selectedServices } from './page/services'
import { session } from './session/session'
import { wishlist } from './session/wishlist'

/** Reducers that forget what they hold when the page's screens are made anew. */
const untilRestart = <Reducers extends Readonly<Record<string, Reducer>>>(reducers: Reducers) =>
  Object.fromEntries(
    Object.entries(reducers).map(([name, reduce]): [string, Reducer] => [
      name,
      (state, action) => reduce(restart.match(action) ? undefined : state, action) as unknown,
    ]),
  ) as Reducers

/** What all open product pages share, a reducer for each part. */
export const sharedSlices = {
  configuration,
  device: () => 'app' as const,
  session,
  ...untilRestart({ entities, offers, products, quarnel, wishlist }),
}

/** What each open product page has for itself, so that going back finds it as it was left. */
export const pageSlices = {
  nav,
  ...untilRestart({
    answerEvaluation,
    cr,
    feedbackForm,
    fitAnalytics,
    modal,
    notifyMe,
    offeredServices,
    order,
    questionForm,
    reportForm,
    reviewForm,
    selectedBookAuthor,
    selectedOfferTab,
    selectedRecommendation,
    selectedServices,
  }),
}

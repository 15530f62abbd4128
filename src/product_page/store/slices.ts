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

/** Reducers whose state is discarded when the page is restarted. */
const untilRestart = <Reducers extends Readonly<Record<string, Reducer>>>(reducers: Reducers) =>
  Object.fromEntries(
    Object.entries(reducers).map(([name, reduce]): [string, Reducer] => [
      name,
      (state, action) => reduce(restart.match(action) ? undefined : state, action) as unknown,
    ]),
  ) as Reducers

/** The reducers for the state that all open product pages share. */
export const sharedSlices = {
  configuration,
  device: () => 'app' as const,
  session,
  ...untilRestart({ entities, offers, products, quarnel, wishlist }),
}

/** The reducers for each page's own state, which is unchanged when the customer comes back to the page. */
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

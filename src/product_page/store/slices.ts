import { products, quarnel } from './composition'
import { configuration } from './configuration'
import { entities } from './entities/entities'
import { nav } from './navigation'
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

/** What all open product pages share, a reducer for each part. */
export const sharedSlices = {
  configuration,
  device: () => 'app' as const,
  entities,
  offers,
  products,
  quarnel,
  session,
  wishlist,
}

/** What each open product page has for itself, so that going back finds it as it was left. */
export const pageSlices = {
  answerEvaluation,
  cr,
  feedbackForm,
  fitAnalytics,
  modal,
  nav,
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
}

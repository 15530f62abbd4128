import { products, quarnel } from './composition'
import { configuration } from './configuration'
import { entities } from './entities/entities'
import { nav } from './navigation'
import { offers } from './offers'
import { selectedBookAuthor, selectedRecommendation } from './page/choices'
import { modal } from './page/modal'
import { cr, notifyMe } from './page/mailForms'
import { answerEvaluation, feedbackForm, order, reportForm } from './page/otherForms'
import { questionForm } from './page/questionForm'
import { reviewForm } from './page/reviewForm'
import { fitAnalytics, offeredServices, selectedOfferTab, selectedServices } from './page/sideChoices'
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

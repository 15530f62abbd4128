import { products, quarnel } from './composition'
import { configuration } from './configuration'
import { entities } from './entities/entities'
import { nav } from './navigation'
import { selectedBookAuthor, selectedRecommendation } from './page/choices'
import { modal } from './page/modal'
import { answerEvaluation, feedbackForm, order, reportForm } from './page/otherForms'
import { questionForm } from './page/questionForm'
import { reviewForm } from './page/reviewForm'
import { session } from './session/session'

/** What all open product pages share, a reducer for each part. */
export const sharedSlices = {
  configuration,
  device: () => 'app' as const,
  entities,
  products,
  quarnel,
  session,
}

/** What each open product page has for itself, so that going back finds it as it was left. */
export const pageSlices = {
  answerEvaluation,
  feedbackForm,
  modal,
  nav,
  order,
  questionForm,
  reportForm,
  reviewForm,
  selectedBookAuthor,
  selectedRecommendation,
}

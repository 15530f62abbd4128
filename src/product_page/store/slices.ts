import { products, quarnel } from './composition'
import { configuration } from './configuration'
import { entities } from './entities/entities'
import { nav } from './navigation'
import { modal } from './page/modal'
import { questionForm } from './page/questionForm'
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
  modal,
  nav,
  questionForm,
}

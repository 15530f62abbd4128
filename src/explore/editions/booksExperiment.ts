import { logEvent } from '../../core/tracking'
import type { ExploreConfigs } from '../store/records'

type Experiment = { isByTag: boolean }

/** An A/B test from the shell's settings: whether the game of books searches by tag. By default it doesn't. */
const getBooksTinderExperiment = ({ books_tinder_by_tag }: ExploreConfigs): Experiment => ({
  isByTag: String(books_tinder_by_tag) === 'true',
})
const sendAdobeBooksTinderEvent = ({ isByTag }: Experiment) =>
  logEvent('EXPLORE_BOOKS_EXPERIMENT', { by_tag: isByTag })

/** The page that selects the feed's content, in the customer's variant of the test, which analytics hear of. */
export function pageInExperiment(configs: ExploreConfigs, sitePage: string) {
  const experiment = getBooksTinderExperiment(configs)
  sendAdobeBooksTinderEvent(experiment)
  return experiment.isByTag && sitePage.startsWith('livros') ? 'livros_tag' : sitePage
}

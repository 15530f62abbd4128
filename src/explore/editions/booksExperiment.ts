import { logEvent } from '../../core/tracking'
import type { ExploreConfigs } from '../store/records'

type Experiment = { isByTag: boolean }

/** The shell's settings say whether the game of books finds them by tag; without a word it doesn't. */
const getBooksTinderExperiment = ({ books_tinder_by_tag }: ExploreConfigs): Experiment => ({
  isByTag: String(books_tinder_by_tag) === 'true',
})
const sendAdobeBooksTinderEvent = ({ isByTag }: Experiment) =>
  logEvent('EXPLORE_BOOKS_EXPERIMENT', { by_tag: isByTag })

/** The page that selects the feed's content, as the experiment has it. Each opening is told. */
export function pageInExperiment(configs: ExploreConfigs, sitePage: string) {
  const experiment = getBooksTinderExperiment(configs)
  sendAdobeBooksTinderEvent(experiment)
  return experiment.isByTag && sitePage.startsWith('livros') ? 'livros_tag' : sitePage
}

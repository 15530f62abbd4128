import { ToysFilterContainer } from '../../filters/toys/ToysFilterContainer'
import { useHotsitePage, useHotsiteState } from '../state/HotsitePage'
import type { Block } from './useBlockPage'

/** The toys finder, over the listing of its page. */
export function ToysFinder({ component }: Block) {
  const { configs } = useHotsitePage().props.screenProps
  const listing = useHotsiteState((state) => ({
    offset: state.offset,
    selectedSortBy: state.selectedSortBy,
    hotsiteParams: state.hotsiteParams,
    primeChecked: state.primeChecked,
    slugResult: state.slugResult,
    searchTerm: state.searchTerm,
  }))
  return <ToysFilterContainer {...listing} component={component} configs={configs} verticalSpace />
}

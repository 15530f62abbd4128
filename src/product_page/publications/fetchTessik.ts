import { ask, whateverComes } from '../store/calls/ask'
import { publicationsCall } from '../store/entities/catalogue'
import type { PageThunk } from '../store/productState'
import { getTessikPublications, normalizePublications } from './fetchPublication'

/** The dialogs whose content editors publish. */
const positions = [
  'modal-ivu',
  'modal-ivu-brand-card',
  'analise-classificacao',
  'modal-mundo',
  'modal-internacional-purchase',
  'modal-pegue-na-loja',
]

/** Loads the published content for the current page's dialogs. */
export const fetchTessik = (): PageThunk<Promise<void>> => async (dispatch, getState) => {
  const { configuration, location, page, product } = getState()
  if (!page || !product) return
  const load = async () =>
    normalizePublications(
      await Promise.all(getTessikPublications({ positions, configuration, product, location })),
    )
  await whateverComes(dispatch(ask(publicationsCall, page.id, load)))
}

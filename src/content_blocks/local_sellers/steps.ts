import { BFFServiceV3, type DirectoryEntry } from '../../core/api'
import { namedEntries } from './namedEntries'

/** What the customer has chosen so far; each step can only be taken after the ones before it. */
export type Place = { state?: DirectoryEntry; city?: DirectoryEntry; category?: DirectoryEntry }
export type Step = {
  part: keyof Place
  title: string
  placeholder: string
  load: (directory: BFFServiceV3, place: Place) => Promise<DirectoryEntry[] | null | undefined>
}

export const steps: Step[] = [
  {
    part: 'state',
    title: 'Selecione o seu estado',
    placeholder: 'Pesquise por estado',
    load: (directory) => directory.fetchLocalSellersStates(),
  },
  {
    part: 'city',
    title: 'Selecione a sua cidade',
    placeholder: 'Pesquise por cidade',
    load: async (directory, { state }) => state && directory.fetchLocalSellersCities(state.id),
  },
  {
    part: 'category',
    title: 'Selecione a categoria',
    placeholder: 'Pesquise por categoria',
    load: async (directory, { state, city }) =>
      state && city && directory.fetchLocalSellersCategories(state.id, city.id),
  },
]

/** The place after a step was chosen again: the steps after it are cleared. */
export function afterStep({ state, city }: Place, part: keyof Place, entry?: DirectoryEntry): Place {
  if (part === 'state') return { state: entry }
  return part === 'city' ? { state, city: entry } : { state, city, category: entry }
}

export const loadStep = async (step: Step, place: Place) =>
  namedEntries(await step.load(new BFFServiceV3('hotsite'), place))

import type { ImageSourcePropType } from 'react-native'
import achados_do_dia from '../pictures/achados_do_dia.png'
import livros_do_dia from '../pictures/livros_do_dia.png'
import { useExplore } from '../store/exploreStore'
import type { Flow } from '../tracking/flows'

/** What tells one swipe game from the other. */
export type Game = {
  flow: Flow
  tab: [label: string, picture: () => ImageSourcePropType]
  /** What the bar above its screens says. */
  title: string
  question: string
  questionSize: number
  /** How the choice of profiles is asked for, what confirms it, and what shows until there is one. */
  request: string
  confirm: string
  hint: string
  isBooks?: boolean
}

const worlds: Game = {
  flow: 'tinder-worlds',
  tab: ['Achados do dia', () => achados_do_dia],
  title: 'Mergulhe',
  question: 'É um crush?',
  questionSize: 28,
  request: 'Selecione os perfis que tem mais a ver com você',
  confirm: 'Descobrir produtos!',
  hint: 'Selecione um ou mais perfis acima',
}
const books: Game = {
  flow: 'tinder-books',
  tab: ['Livros do dia', () => livros_do_dia],
  title: 'Crushes Literários',
  question: 'Imaginou na sua estante?',
  questionSize: 24,
  request: 'Escolha seus crushes literários pelos gêneros',
  confirm: 'Manda livros!',
  hint: 'Selecione um ou mais gêneros acima',
  isBooks: true,
}

/** The game of the page that selects the feed's content. */
export const useGame = () =>
  useExplore(({ session }) => (['livros', 'livros_tag'].includes(session.sitePage) ? books : worlds))

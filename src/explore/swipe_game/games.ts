import type { ImageSourcePropType } from 'react-native'
import achados_do_dia from '../pictures/achados_do_dia.png'
import livros_do_dia from '../pictures/livros_do_dia.png'
import { useExplore } from '../store/exploreStore'
import type { Flow } from '../tracking/flows'

/** How the two swipe games differ. */
export type Game = {
  flow: Flow
  tab: [label: string, picture: () => ImageSourcePropType]
  /** The title in the bar above its screens. */
  title: string
  question: string
  questionSize: number
  /** The texts of the choice of profiles: the request, the button, and the hint while none is chosen. */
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

/** The game for the session's `sitePage`. */
export const useGame = () =>
  useExplore(({ session }) => (['livros', 'livros_tag'].includes(session.sitePage) ? books : worlds))

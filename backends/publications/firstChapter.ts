/*
 * Turns a list of paragraphs into a page with one text block for each, whose position is numbered
 * by its place in the list.
 */
import { page } from './blocks'

/**
 * The order is the reading order: the heading goes to `contenttop1` and the sixth entry to
 * `contenttop6`. A paragraph put in between moves the later ones down by one position. The heading
 * is a text block like the others, with no type of its own.
 */
const lines = [
  'Capítulo 1 · A plataforma vazia',
  'O chefe da estação apagou a lousa às quatro e dez da tarde. Onde antes se liam sete cidades, restou uma só, escrita com o giz que sobrava: capital. Ninguém na plataforma comentou. Havia meses que se dizia que o ramal ia fechar, e a cidade se acostumara a ouvir a notícia como se ouve a chuva no telhado do vizinho.',
  'Doutor Amaro chegou com a maleta numa das mãos e o chapéu na outra. Não ia a lugar nenhum. Vinha, como todas as quintas, buscar os remédios que o trem trazia. Foi por isso, e só por isso, que viu a moça de vestido branco sentada sobre uma mala que não era dela.',
  '— A senhora espera alguém? — perguntou.',
  '— Espero que ninguém chegue — ela respondeu, e sorriu como quem acabava de decidir alguma coisa.',
  'O apito veio de longe, duas vezes. Pela primeira vez em vinte e três anos, o último trem estava adiantado.',
]

/** The beginning of a book, to read before buying it. */
export const firstChapterPage = () =>
  page(
    'primeiro-capitulo',
    Object.fromEntries(
      lines.map((textContent, index) => [`contenttop${index + 1}`, { type: 'zemba-text', textContent }]),
    ),
  )

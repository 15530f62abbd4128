/*
 * Turns compact rows into the profiles that the feed shows. There are two sets, one for the page
 * of books and one for everything else, and `profilesFor` picks a set and expands its rows into
 * records with full picture addresses. Prices are whole reais and leave as text.
 */
import { genres } from '../catalogue/genres'

/** A profile of customers: its picture, the price range, and the favourite categories. */
type Row = [
  title: string,
  name: string,
  shape: string,
  colour: string,
  reais: [low: number, high: number],
  likes: string,
]

/**
 * The last column joins category ids with bars and is split later, so 'moda|beleza' becomes two
 * children of its profile.
 */
const worlds: Row[] = [
  ['tecnologia', 'Tecnologia', 'phone', '2f6fd0', [50, 8000], 'celulares|informatica|tv-e-video'],
  ['games', 'Games', 'gamepad', 'a88bd6', [15, 5000], 'jogos|brinquedos|informatica'],
  ['pop', 'Cult & POP', 'book', 'e88aa8', [10, 1000], 'livros|moda'],
  ['geeks', 'Geeks', 'teddy', 'eebc34', [15, 5000], 'celulares|livros|brinquedos'],
  ['esportistas', 'Esportistas', 'bike', 'ec7f33', [30, 4000], 'esporte|camping|tenis'],
  ['estilo', 'Estilo', 'dress', 'd13b3b', [20, 2500], 'moda|beleza'],
]
/**
 * Profiles of readers differ only in their title, name and category; the picture and the price
 * range are shared.
 */
const readersOf = (title: string, name: string, kind: string): Row => [
  title,
  name,
  'book',
  'a88bd6',
  [10, 200],
  kind,
]
/**
 * In a row the title is the key and the name is what people read, so a genre's `kind` fills the
 * first and its `title` the second.
 */
const readers: Row[] = [
  readersOf('romance', 'Romance', 'romances'),
  ...genres.map(({ kind, title }) => readersOf(kind, title, kind)),
]

/** The profiles that customers choose from before they get recommendations. The page of books has its own. */
export function profilesFor(sitePage: string, origin: string) {
  // Any page whose name begins with 'livros' gets the readers' profiles.
  const rows = sitePage.startsWith('livros') ? readers : worlds
  return {
    min_price: '10',
    max_price: '10000',
    children: rows.map(([title, name, shape, colour, [low, high], likes]) => ({
      title,
      name,
      image: `${origin}/pictures/${shape}/${colour}.svg`,
      min_price: String(low),
      max_price: String(high),
      children: likes.split('|').map((category) => ({
        category_id: category,
        search_terms: '',
        products_per_page: '10',
        sort_type: '',
        tag: `livros-${category}`,
      })),
    })),
  }
}

/** A kind of customer: the picture that stands for them, what they spend, and the categories that they like. */
type Row = [
  title: string,
  name: string,
  shape: string,
  colour: string,
  reais: [low: number, high: number],
  likes: string,
]

const worlds: Row[] = [
  ['tecnologia', 'Ligado em tecnologia', 'phone', '2f6fd0', [50, 8000], 'celulares|informatica|tv-e-video'],
  ['casa', 'Casa do meu jeito', 'sofa', '2f9e6b', [50, 5000], 'moveis|eletroportateis|eletrodomesticos'],
  ['estilo', 'Cheio de estilo', 'dress', 'e88aa8', [20, 1000], 'moda|beleza'],
  ['movimento', 'Sempre em movimento', 'bike', 'ec7f33', [30, 4000], 'esporte|camping|tenis'],
  ['familia', 'Família em primeiro lugar', 'teddy', 'eebc34', [15, 2000], 'brinquedos|bebes|jogos'],
  [
    'cozinha',
    'Chef nas horas vagas',
    'mixer',
    'd13b3b',
    [15, 2500],
    'panelas-eletricas|mercado|churrasqueiras',
  ],
]
const readers: Row[] = [
  ['romances', 'Romances e suspenses', 'book', 'a88bd6', [10, 200], 'romances'],
  ['infantis', 'Para os pequenos', 'book', 'eebc34', [10, 200], 'infantis'],
  ['gastronomia', 'Da cozinha para a estante', 'book', 'd13b3b', [10, 200], 'gastronomia'],
  ['cadernos', 'Papelaria', 'planner', '2f6fd0', [10, 200], 'cadernos'],
]

/** The profiles that customers choose from before the feed recommends anything; the page of books has its own. */
export function profilesFor(sitePage: string, origin: string) {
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

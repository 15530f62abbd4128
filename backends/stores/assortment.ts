/**
 * Holds the range of goods for each type of store: shelves with their card texts and colours, and
 * further kinds sold outside them. Compact rows are expanded into shelves once, when the module
 * loads, and the result is a table keyed by store type. A key without an entry gives undefined,
 * which the table's declared type doesn't show.
 */
type Shelf = {
  tag: string
  title: string
  linkTitle: string
  kinds: string[]
  cardBackgroundColor: string
  cardTextType?: 'cor clara'
}
/**
 * The same kind can have a different role in each store type: `cremes` has a shelf in BELEZA but
 * is among the others in DEPARTAMENTOS.
 */
type Assortment = {
  shelves: Shelf[]
  /** Kinds of products that the store sells outside its shelves. */
  others: string[]
}

/**
 * `kinds` lists one or two kinds, separated by a bar. `isDark` describes the background and is
 * left out for light ones.
 */
type Row = [title: string, linkTitle: string, kinds: string, background: string, isDark?: boolean]
/**
 * The row `fraldas|mamadeiras` gets the tag `fraldas-e-mamadeiras` and two separate kinds. Only
 * the first bar is replaced in the tag, so a third kind would leave a bar in it. Shelves keep the
 * order of their rows.
 */
const shelvesFrom = (...rows: Row[]): Shelf[] =>
  rows.map(([title, linkTitle, kinds, cardBackgroundColor, isDark]) => ({
    tag: kinds.replace('|', '-e-'),
    title,
    linkTitle,
    kinds: kinds.split('|'),
    cardBackgroundColor,
    cardTextType: isDark ? 'cor clara' : undefined,
  }))

/** The products of each type of store. */
export const assortments: Record<string, Assortment> = {
  DEPARTAMENTOS: {
    shelves: shelvesFrom(
      ['Café quentinho toda manhã', 'ver todos os cafés', 'cafes', '#5d3a24', true],
      ['Casa limpa, roupa cheirosa', 'ver produtos de limpeza', 'limpeza', '#cfe8f7'],
      ['Um docinho pra depois do almoço', 'ver chocolates', 'chocolates', '#f9d7de'],
      ['Tudo pro bebê', 'ver fraldas e mamadeiras', 'fraldas|mamadeiras', '#fdeebe'],
      ['Adega da loja', 'ver vinhos e espumantes', 'vinhos', '#6b1f34', true],
    ),
    others: ['cremes', 'cabelos', 'racoes', 'cadernos', 'garrafas', 'pelucias'],
  },
  TECNOLOGIA: {
    shelves: shelvesFrom(
      ['Som pra todo lado', 'ver fones e caixas de som', 'fones|caixas-de-som', '#1d3557', true],
      ['Bateria sempre cheia', 'ver carregadores', 'carregadores', '#d8f3dc'],
      ['Celular protegido', 'ver capinhas', 'capinhas', '#e8dff5'],
    ),
    others: ['smartphones', 'mouses', 'armazenamento', 'roteadores'],
  },
  LIVROS: {
    shelves: shelvesFrom(
      ['Pra ler no fim de semana', 'ver romances', 'romances', '#7a4419', true],
      ['Pequenos leitores', 'ver livros infantis', 'infantis', '#fdeebe'],
      ['Pra cozinhar e comer bem', 'ver livros de gastronomia', 'gastronomia', '#f9d7de'],
    ),
    others: ['cadernos', 'quebra-cabecas', 'jogos'],
  },
  CASA: {
    shelves: shelvesFrom(
      ['Uma luz pra cada canto', 'ver luminárias', 'luminarias', '#4a3f35', true],
      ['Café passado, bolo batido', 'ver cafeteiras e batedeiras', 'cafeteiras|batedeiras', '#fdeebe'],
    ),
    others: ['cadeiras', 'ferros', 'ventiladores', 'camas-pet', 'liquidificadores'],
  },
  BELEZA: {
    shelves: shelvesFrom(
      ['Perfume que fica', 'ver perfumes', 'perfumes', '#7b2d5b', true],
      ['Pele cuidada', 'ver cremes', 'cremes', '#fde2e4'],
      ['Maquiagem de todo dia', 'ver maquiagem', 'maquiagem', '#f3e8ff'],
    ),
    others: ['cabelos', 'secadores', 'barbeadores'],
  },
}

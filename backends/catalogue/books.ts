/*
 * Builds the shop's book records once, when the module loads, and looks them up by title. Compact
 * rows written here are joined with those from the genre shelves, which first receive their
 * shelf's subject so that both have the same shape. The joined rows are then unpacked into a map
 * from title to record, and lookups read from that map alone. A separate record holds a text for
 * each author, keyed by the same names that the rows use.
 */
import { genres } from './genres'

/**
 * A book as lookups return it. The title is missing here because it is the map's key, so a caller
 * that needs it must keep the one it asked with. `authors` is already split into single names and
 * has at least one entry, even for a book by one person.
 */
type Book = { authors: string[]; pages: number; subject: string; about: string }

/**
 * The compact form that both sources are brought to before the map is built. The labels are only
 * documentation: the compiler checks positions and types. A page count in the wrong place is an
 * error, but `subject` and `about` are both strings, so swapping them compiles and puts the long
 * text where the subject belongs. A change in the order has to be made in the rows, in the genre
 * mapping and in the destructuring below alike.
 */
type Row = [title: string, authors: string, pages: number, subject: string, about: string]
/**
 * To add a book, append a row whose title occurs neither here nor on a genre shelf, because titles
 * are the keys of the map. Several authors go into one string with '|' between them and no spaces
 * around it, since the split doesn't trim: 'Cartas ao Mar' has two names this way. Each row states
 * its own subject, so related books can differ, as 'Romance' and 'Romance epistolar' do. The order
 * of rows has no effect on lookups by title.
 */
const rows: Row[] = [
  [
    'O Jardim das Horas',
    'Helena Prado',
    312,
    'Romance',
    'Numa casa de Petrópolis, três gerações cuidam do mesmo jardim e do mesmo segredo. Quando Clara herda a chave do portão, descobre que cada canteiro guarda uma carta que ninguém teve coragem de enviar.',
  ],
  [
    'A Casa do Farol',
    'Tomás Arruda',
    248,
    'Romance',
    'Um faroleiro aposentado recebe, todo dia 3, uma caixa sem remetente. Dentro dela, objetos de um naufrágio que a vila jura nunca ter acontecido.',
  ],
  [
    'Cartas ao Mar',
    'Helena Prado|Inês Valadares',
    196,
    'Romance epistolar',
    'Duas amigas separadas por um oceano trocam cartas durante quarenta anos. O que elas não contam uma à outra é o que sustenta a amizade.',
  ],
  [
    'Noite em Paraty',
    'Caio Lacerda',
    276,
    'Suspense',
    'Durante a festa literária, um manuscrito desaparece e um editor também. A delegada Rosa Nunes tem uma noite para descobrir qual dos dois valia mais.',
  ],
  [
    'O Último Trem',
    'Tomás Arruda',
    304,
    'Romance histórico',
    'Em 1957, o último trem deixa a estação de uma cidade do interior. A bordo vão um médico, uma noiva em fuga e uma mala que não pertence a ninguém.',
  ],
  [
    'A Rua dos Ipês',
    'Inês Valadares',
    228,
    'Contos',
    'Doze contos, doze portas da mesma rua. O que se passa atrás de uma muda, sem que ninguém perceba, a vida atrás das outras.',
  ],
  [
    'Maré Cheia',
    'Caio Lacerda',
    352,
    'Suspense',
    'Uma pescadora encontra na rede um relógio que ainda funciona. O nome gravado nele é o do seu pai, desaparecido há vinte anos.',
  ],
  [
    'O Relojoeiro',
    'Helena Prado',
    264,
    'Romance histórico',
    'No Rio de 1920, um relojoeiro conserta o tempo dos outros e perde o próprio. Até que uma cliente lhe pede um relógio que ande para trás.',
  ],
  [
    'Sete Domingos',
    'Inês Valadares',
    184,
    'Romance',
    'A família se reúne em sete almoços de domingo para vender a casa da avó. A cada domingo sobra uma cadeira vazia e falta um pedaço da história.',
  ],
  [
    'Vento Sul',
    'Tomás Arruda',
    336,
    'Romance',
    'Um engenheiro gaúcho volta à fazenda da infância para construir um parque eólico e encontra quem nunca quis que ele voltasse.',
  ],
  [
    'A Tartaruga Viajante',
    'Lia Campos',
    32,
    'Infantil',
    'Tuga quer conhecer o mundo, mas leva a casa nas costas. Uma história sobre ir devagar e chegar longe, para ler junto com crianças de 3 a 6 anos.',
  ],
  [
    'O Menino e a Lua',
    'Davi Monteiro',
    40,
    'Infantil',
    'Toda noite, Bento dá boa-noite à lua. Numa noite de chuva ela não aparece, e ele resolve procurá-la.',
  ],
  [
    'Bichos do Quintal',
    'Lia Campos|Davi Monteiro',
    28,
    'Infantil',
    'Minhoca, joaninha, sapo e caracol: quem mora no seu quintal? Com abas para levantar e descobrir.',
  ],
  [
    'Tuca no Sítio',
    'Lia Campos',
    36,
    'Infantil',
    'O tucano Tuca passa as férias no sítio da vovó e aprende de onde vêm o leite, o mel e as histórias.',
  ],
  [
    'O Sapo Cantor',
    'Davi Monteiro',
    24,
    'Infantil',
    'O brejo inteiro reclama do sapo que canta fora do tom, até o dia em que ele fica em silêncio.',
  ],
  [
    'Lia e o Trem',
    'Lia Campos',
    32,
    'Infantil',
    'Lia conta os vagões, as cores e os bichos que embarcam em cada estação. Para aprender números sem perceber.',
  ],
  [
    'Nuvem de Algodão',
    'Davi Monteiro',
    28,
    'Infantil',
    'Uma nuvem pequena tem medo de virar chuva. As nuvens grandes contam o que vem depois.',
  ],
  [
    'A Pipa Azul',
    'Lia Campos',
    32,
    'Infantil',
    'A pipa de Nina escapou e foi parar em outro bairro. Seguir a linha é conhecer os vizinhos.',
  ],
  [
    'Pão de Todo Dia',
    'Marina Sales',
    224,
    'Culinária',
    'Do primeiro fermento ao pão de casca grossa: 60 receitas explicadas passo a passo, com fotos e uma tabela para acertar o ponto em qualquer forno.',
  ],
  [
    'Cozinha da Serra',
    'Beto Lima',
    256,
    'Culinária',
    'Ensopados, broas, queijos e compotas. As receitas que a serra cozinha devagar, adaptadas para a panela de pressão.',
  ],
  [
    'Doces de Vó',
    'Marina Sales',
    192,
    'Culinária',
    'Goiabada, ambrosia, pé de moleque e outros 75 doces de tacho, com as medidas que a vó nunca escreveu.',
  ],
  [
    'Sabores do Cerrado',
    'Beto Lima|Marina Sales',
    240,
    'Culinária',
    'Pequi, baru, cagaita e jatobá em receitas de todo dia, com um guia para comprar e conservar os frutos.',
  ],
]

/**
 * Genre books come without a subject, so the inner mapping inserts their shelf's as the fourth
 * item: 'O Mapa de Areia', 412 pages, becomes a row with 'Fantasia' before its description. Then
 * every row turns into a key and a record. Genre rows follow the others, and a map keeps the last
 * value for a repeated key, so a genre book would replace a row of the same title without an
 * error. The annotations `Row` and `[string, Book]` keep the arrays typed as tuples; otherwise
 * they would widen to plain arrays and lose the type of each position.
 */
const books = new Map(
  [
    ...rows,
    ...genres.flatMap(({ subject, books: those }) =>
      those.map(([title, writers, pages, about]): Row => [title, writers, pages, subject, about]),
    ),
  ].map(([title, authors, pages, subject, about]): [string, Book] => [
    title,
    { authors: authors.split('|'), pages, subject, about },
  ]),
)

/**
 * Matches the exact title, with its capitals, accents and spaces: 'Maré Cheia' finds a book and
 * 'Mare cheia' gives undefined. Callers must handle undefined, also for products that aren't
 * books. The record is the one in the map and not a copy, so changing it, or pushing to its
 * `authors`, would show in every later lookup.
 */
export const bookOf = (title: string) => books.get(title)

/** Whoever writes the shop's books, with a few words about them. */
export const authors: Record<string, string> = {
  'Helena Prado':
    'Helena Prado nasceu em Petrópolis e foi professora de história antes de publicar o primeiro romance, aos 41 anos. Seus livros venderam mais de 300 mil exemplares.',
  'Tomás Arruda':
    'Tomás Arruda é gaúcho de Pelotas. Escreve de madrugada e trabalha como engenheiro naval durante o dia.',
  'Inês Valadares':
    'Inês Valadares é contista e tradutora. Vive em Belo Horizonte, na mesma rua de todos os seus livros.',
  'Caio Lacerda':
    'Caio Lacerda foi repórter policial por quinze anos. A delegada Rosa Nunes já apareceu em quatro de seus romances.',
  'Lia Campos':
    'Lia Campos escreve e ilustra para crianças. Visita escolas de todo o país com uma mala cheia de bichos de papel.',
  'Davi Monteiro':
    'Davi Monteiro é músico e escritor. Suas histórias nasceram das canções que inventava para os filhos.',
  'Marina Sales': 'Marina Sales é padeira e apresentadora. Ensina a fazer pão na televisão todas as manhãs.',
  'Nara Fontes':
    'Nara Fontes estudou geografia e desenha os mapas de todos os seus romances. Mora em Florianópolis.',
  'Otávio Queiroz':
    'Otávio Queiroz é professor de ensino médio em Manaus. Testa cada capítulo com os alunos antes de publicar.',
  'Célio Brandão': 'Célio Brandão é advogado criminal no Rio. Escreve entre uma audiência e outra.',
  'Breno Salles': 'Breno Salles é roteirista de rádio e dorme com a luz acesa. Nasceu em Ouro Preto.',
  'Ester Cunha':
    'Ester Cunha foi perita criminal antes de escrever. Recebeu dois prêmios de melhor suspense.',
  'Lucas Tavares': 'Lucas Tavares é engenheiro elétrico e vive no Cariri, onde se passam as suas histórias.',
  'Renata Hoffmann':
    'Renata Hoffmann é jornalista de ciência em Curitiba. Escreve sobre o futuro e sobre como chegar até ele.',
  'Joana Mourão':
    'Joana Mourão é poeta e nasceu em São Luís. Seus versos já foram musicados por três gerações.',
  'Sílvia Amorim':
    'Sílvia Amorim é psicóloga e consultora. Há vinte anos ajuda pessoas a organizar a agenda e o bolso.',
  'Beto Lima': 'Beto Lima cozinha há trinta anos em fogão a lenha e escreve sobre comida do interior.',
}

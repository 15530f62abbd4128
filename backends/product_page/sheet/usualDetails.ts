/**
 * Holds the lines of the technical sheet that are the same for a whole kind or department. Ids of
 * kinds and departments share one set of keys; attributesOf tries the kind first and uses the
 * department only if the kind has no entry. The lists are never combined, so a kind's entry must
 * repeat whatever it still needs, as smartphones does with its box contents and guarantee. An id
 * without an entry simply adds nothing. Within a list, the order is the one that customers see,
 * after all details that belong to the single product.
 */
type Details = [name: string, value: string][]

/**
 * Returns one name and value pair, so that a call can stand among the literal pairs of a list:
 * guarantee(36) gives 'Garantia do fornecedor' with '36 meses'.
 */
const guarantee = (months: number): Details[number] => ['Garantia do fornecedor', `${months} meses`]
/**
 * Joins the things into a single string, so the sheet treats the contents of the box as one value
 * and not as a list of several.
 */
const inTheBox = (...things: string[]): Details[number] => ['Conteúdo da embalagem', things.join(', ')]

/** Details shared by all products of a kind, or of a department. */
export const usualDetails: Record<string, Details> = {
  smartphones: [
    ['Sistema operacional', 'Android'],
    ['Chips', '2 (nano)'],
    ['Bateria', '5000 mAh'],
    inTheBox('1 aparelho', '1 cabo USB-C', '1 extrator de chip', '1 manual'),
    guarantee(12),
  ],
  celulares: [['Conexão', 'Bluetooth 5.3'], inTheBox('1 produto', '1 cabo USB-C', '1 manual'), guarantee(12)],
  tvs: [
    ['Conexões', '3 HDMI, 2 USB, 1 ótica'],
    ['Sintonizador', 'Digital integrado'],
    inTheBox('1 TV', '1 controle remoto', '2 pilhas', '2 pés', '1 manual'),
    guarantee(12),
  ],
  'tv-e-video': [['Conexões', 'HDMI e USB'], inTheBox('1 produto', '1 fonte', '1 manual'), guarantee(12)],
  informatica: [
    ['Compatível com', 'Windows, macOS e Linux'],
    inTheBox('1 produto', '1 manual'),
    guarantee(12),
  ],
  eletrodomesticos: [
    ['Classificação energética', 'A'],
    ['Material', 'Aço e plástico'],
    inTheBox('1 produto', '1 manual em português'),
    guarantee(12),
  ],
  eletroportateis: [['Cabo', '1,2 m'], inTheBox('1 produto', '1 manual com receitas'), guarantee(12)],
  moveis: [
    ['Necessita montagem', 'Sim, com manual e ferragens'],
    ['Limpeza', 'Pano levemente úmido'],
    guarantee(3),
  ],
  colchoes: [['Necessita montagem', 'Não'], ['Densidade', 'D33'], guarantee(36)],
  livros: [['Idioma', 'Português']],
  beleza: [
    ['Modo de uso', 'Leia o rótulo antes de usar'],
    ['Testado dermatologicamente', 'Sim'],
    ['Validade', '24 meses'],
  ],
  secadores: [inTheBox('1 secador', '1 bico direcionador'), guarantee(12)],
  brinquedos: [
    ['Selo do Inmetro', 'CE-BRI/ICEPEX 01387'],
    ['Idade recomendada', 'A partir de 3 anos'],
    guarantee(3),
  ],
  esporte: [['Indicado para', 'Iniciantes e intermediários'], guarantee(3)],
  moda: [['Composição', 'Veja a etiqueta'], ['Origem', 'Nacional'], guarantee(1)],
  automotivo: [['Instalação', 'Recomendada por profissional'], guarantee(12)],
  pneus: [['Construção', 'Radial'], ['Selo do Inmetro', '003842/2024'], guarantee(60)],
  bebes: [['Selo do Inmetro', 'OCP 0006'], guarantee(3)],
  mercado: [
    ['Conservação', 'Local seco e arejado'],
    ['Validade', 'Veja a embalagem'],
  ],
  vinhos: [
    ['Teor alcoólico', '12,5%'],
    ['Origem', 'Serra Gaúcha'],
    ['Temperatura ideal', '16 °C'],
  ],
  ferramentas: [['Uso', 'Doméstico e profissional'], guarantee(12)],
  pet: [
    ['Indicado para', 'Cães e gatos'],
    ['Conservação', 'Local seco e arejado'],
  ],
  digitais: [
    ['Entrega', 'Código por e-mail'],
    ['Validade', '12 meses depois da compra'],
  ],
}

/** The first and last sentences of a department's descriptions; `{{name}}` stands for the product. */
type Words = { opening: string; ending: string }

/**
 * The fallback of `wordsOf`, for departments without an entry below. It has to suit a product of
 * any kind, so it names no feature or use.
 */
const usual: Words = {
  opening: '{{name}} foi escolhido pela nossa equipe pela qualidade e pelo preço justo.',
  ending: 'Confira as informações técnicas antes de comprar. Imagens meramente ilustrativas.',
}

/**
 * The keys are department ids and must match them exactly, hyphens included, or the department
 * silently gets the usual words. Each opening holds `{{name}}` once, at the start of a sentence or
 * inside one. `paragraphsOf` replaces only the first occurrence, so a second would reach the page
 * as raw braces. Endings are used just as they are written, so a placeholder there would not be
 * filled in.
 */
const byDepartment: Record<string, Words> = {
  celulares: {
    opening:
      'Fique perto de quem importa com {{name}}. Rápido no dia a dia, ele acompanha do trabalho à maratona de séries e ainda sobra bateria para a volta para casa.',
    ending: 'Desbloqueado para todas as operadoras. Acompanha nota fiscal e garantia do fabricante.',
  },
  'tv-e-video': {
    opening:
      'A sua sala vira cinema com {{name}}: imagem nítida, cores vivas e aplicativos prontos para usar assim que a internet conecta.',
    ending: 'Para aproveitar melhor, deixe entre 1,5 e 3 metros de distância do sofá.',
  },
  informatica: {
    opening:
      'Trabalho, estudo e lazer no mesmo lugar. {{name}} entrega desempenho estável e conexões para tudo o que você já tem em casa.',
    ending: 'Compatível com os principais sistemas. Suporte em português pelo fabricante.',
  },
  eletrodomesticos: {
    opening:
      '{{name}} cuida do trabalho pesado gastando menos energia. O acabamento resistente facilita a limpeza e combina com qualquer cozinha.',
    ending: 'Confira a voltagem e as medidas do local antes de finalizar a compra.',
  },
  eletroportateis: {
    opening:
      'Mais praticidade para a sua rotina: {{name}} prepara tudo em poucos minutos e ocupa pouco espaço na bancada.',
    ending: 'As partes removíveis podem ser lavadas em água corrente. Não mergulhe a base.',
  },
  moveis: {
    opening:
      'Conforto que se nota ao chegar em casa. {{name}} une estrutura reforçada e desenho atual, para receber bem a família e os amigos.',
    ending: 'Produto vendido desmontado, com manual e ferragens. Não inclui objetos de decoração.',
  },
  beleza: {
    opening:
      'Um momento só seu. {{name}} foi desenvolvido para o clima do Brasil e rende por muito mais tempo.',
    ending: 'Uso externo. Em caso de irritação, suspenda o uso e procure um médico.',
  },
  brinquedos: {
    opening:
      'Diversão que não acaba quando a bateria acaba. {{name}} estimula a imaginação e a coordenação, sozinho ou com os amigos.',
    ending: 'Contém peças pequenas. Use sob a supervisão de um adulto.',
  },
  automotivo: {
    opening:
      'Segurança para a cidade e para a estrada. {{name}} passou por testes de durabilidade em pista seca e molhada.',
    ending: 'Confira a medida no manual do seu veículo. A instalação deve ser feita por um profissional.',
  },
}

/**
 * The record's type promises words for any string, but a department that isn't listed gives
 * undefined, hence the fallback. For example, 'moveis' finds its own pair, while 'moda' has no key
 * above and gets the usual one.
 */
export const wordsOf = (department: string) => byDepartment[department] ?? usual

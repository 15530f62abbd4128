/** What customers write, by how content they are. */
type Words = { titles: string[]; openings: string[]; endings: string[] }

export const happy: Words = {
  titles: [
    'Superou as expectativas',
    'Recomendo muito!',
    'Excelente produto',
    'Amei!',
    'Ótimo custo-benefício',
    'Melhor compra do ano',
    'Chegou antes do prazo',
    'Muito bom mesmo',
    'Perfeito',
    'Vale cada centavo',
    'Compraria de novo',
    'Igual ao anúncio',
  ],
  openings: [
    'Comprei com um pé atrás por causa do preço e me surpreendi.',
    'Chegou dois dias antes do prazo e muito bem embalado.',
    'Já é o segundo que compro, o primeiro dei de presente.',
    'Uso todos os dias há mais de um mês e não tenho do que reclamar.',
    'Pesquisei bastante antes de escolher e acertei.',
    'Minha mãe pediu um igual depois de ver o meu.',
    'Produto idêntico às fotos.',
  ],
  endings: [
    'Recomendo sem medo.',
    'Compraria de novo com certeza.',
    'Se estiver na dúvida, pode comprar.',
    'Nota dez para o produto e para a entrega.',
    'Vale muito a pena, ainda mais na promoção.',
    '',
  ],
}

export const fair: Words = {
  titles: [
    'Bom, mas pode melhorar',
    'Atende',
    'Razoável',
    'Cumpre o que promete',
    'Esperava um pouco mais',
    'É ok',
  ],
  openings: [
    'O produto é bom, mas a caixa chegou amassada.',
    'Pelo preço está de bom tamanho.',
    'Demorei a me acostumar, hoje uso sem problemas.',
    'Funciona bem, só achei o acabamento simples.',
    'A cor é um pouco diferente da foto.',
  ],
  endings: [
    'Para o dia a dia resolve.',
    'Se encontrar em oferta, compre.',
    'Talvez eu escolha outro modelo da próxima vez.',
    '',
  ],
}

export const unhappy: Words = {
  titles: ['Não gostei', 'Decepção', 'Não recomendo', 'Veio com defeito', 'Esperava mais', 'Devolvi'],
  openings: [
    'Veio com defeito e precisei pedir a troca.',
    'Parou de funcionar direito na segunda semana.',
    'A entrega atrasou oito dias e ninguém avisou.',
    'O material é bem mais frágil do que parece nas fotos.',
    'Não serviu para o que eu precisava.',
  ],
  endings: ['A troca foi rápida, pelo menos.', 'Pedi o dinheiro de volta.', 'Não compraria de novo.', ''],
}

/** What there is to say of a kind of product, else of its department: good and bad. */
export const details: Record<string, [good: string[], bad: string[]]> = {
  celulares: [
    [
      'A bateria dura o dia inteiro e ainda sobra.',
      'A tela é linda, dá para ler até no sol.',
      'Rápido, não trava com vários aplicativos abertos.',
      'O som me surpreendeu, bem limpo.',
    ],
    ['A bateria não chega ao fim da tarde.', 'Esquenta bastante quando carrega.'],
  ],
  'tv-e-video': [
    [
      'A imagem é nítida e as cores são bem vivas.',
      'Fácil de configurar, em dez minutos estava tudo pronto.',
      'O som enche a sala sem precisar de volume alto.',
    ],
    ['O som é baixo, precisei ligar uma caixa.', 'O controle remoto é muito lento para responder.'],
  ],
  informatica: [
    [
      'Liga em segundos e dá conta do trabalho e da faculdade.',
      'Silencioso e leve, levo na mochila todo dia.',
      'Reconheceu na hora, foi só conectar.',
    ],
    ['Fica lento com mais de três programas abertos.', 'O plástico range quando aperto.'],
  ],
  eletrodomesticos: [
    [
      'Silencioso, nem percebo que está ligado.',
      'O consumo de energia caiu na conta do mês.',
      'Cabe bastante coisa e é fácil de limpar.',
    ],
    ['Faz mais barulho do que o antigo.', 'Veio com um amassado na lateral.'],
  ],
  eletroportateis: [
    [
      'Prático de usar e de lavar, virou meu companheiro na cozinha.',
      'Esquenta rápido e fica pronto em minutos.',
      'Potente e não ocupa muito espaço na bancada.',
    ],
    ['O cabo é curto demais.', 'Solta cheiro de plástico nos primeiros usos.'],
  ],
  moveis: [
    [
      'Montei sozinha em duas horas, o manual é claro.',
      'Muito confortável e firme, não balança.',
      'Ficou lindo na sala, combina com tudo.',
      'O tecido é macio e fácil de limpar.',
    ],
    ['Faltaram dois parafusos e alguns furos não batem.', 'Arranha com facilidade.'],
  ],
  livros: [
    [
      'Li em um fim de semana, não consegui largar.',
      'Edição caprichada, com papel grosso e letras de bom tamanho.',
      'Uma história delicada, que fica na cabeça depois do fim.',
      'Presente certeiro para quem gosta de ler.',
    ],
    ['A história demora a engrenar.', 'A capa chegou dobrada.'],
  ],
  beleza: [
    [
      'O cheiro é maravilhoso e dura o dia todo.',
      'Senti diferença na primeira semana de uso.',
      'Rende bastante, um pouquinho já basta.',
    ],
    ['Irritou minha pele, que é sensível.', 'O cheiro some em uma hora.'],
  ],
  maquiagem: [
    [
      'A cor é igual à da foto e dura até depois do almoço.',
      'Desliza fácil e não resseca os lábios.',
      'Pigmenta bem já na primeira passada.',
    ],
    ['Transfere muito, precisei retocar toda hora.', 'A cor é mais escura do que na foto.'],
  ],
  brinquedos: [
    [
      'Minha filha de cinco anos não larga.',
      'Material resistente, já caiu várias vezes e continua inteiro.',
      'Diverte as crianças e os adultos também.',
    ],
    ['Quebrou no primeiro dia de brincadeira.', 'Menor do que eu imaginava.'],
  ],
  esporte: [
    [
      'Confortável desde o primeiro treino.',
      'Leve e resistente, já usei na chuva sem problema.',
      'Ajudou muito a manter a rotina de exercícios.',
    ],
    ['A forma é pequena, peça um número maior.', 'A costura começou a soltar.'],
  ],
  moda: [
    [
      'Tecido gostoso e caimento perfeito.',
      'Lavei três vezes e continua novo.',
      'Tamanho fiel à tabela de medidas.',
    ],
    ['Encolheu na primeira lavagem.', 'O tecido é transparente.'],
  ],
  automotivo: [
    [
      'Serviu certinho no meu carro.',
      'O carro ficou mais silencioso e firme na chuva.',
      'A instalação levou menos de meia hora.',
    ],
    ['Não encaixou no meu modelo, confira antes de comprar.', 'Veio sem o certificado de garantia.'],
  ],
  bebes: [
    [
      'Meu bebê dorme a noite toda sem vazar.',
      'Fácil de abrir com uma mão só.',
      'Material macio, não marcou a pele.',
    ],
    ['As rodas travam na calçada.', 'Esquenta um pouco em dia quente.'],
  ],
  mercado: [
    [
      'Sabor ótimo e validade longa.',
      'O aroma toma conta da cozinha.',
      'Mais barato do que no supermercado aqui perto.',
    ],
    ['Chegou com a validade muito próxima.', 'A embalagem veio rasgada.'],
  ],
  ferramentas: [
    [
      'Tem força de sobra para os reparos de casa.',
      'A maleta organiza tudo, não perco mais nada.',
      'Bom peso na mão e ótimo acabamento.',
    ],
    ['A bateria descarrega rápido.', 'Faltou uma peça na maleta.'],
  ],
  pet: [
    [
      'Meu cachorro aprovou na hora.',
      'Fácil de lavar e seca rápido.',
      'O pelo dela ficou bem mais brilhante.',
    ],
    ['Minha gata nem chegou perto.', 'Desfiou em poucos dias.'],
  ],
}

export const nicknames =
  'Ana Paula|Carlos M.|Juliana|Roberto S.|Fernanda Lima|Marcos|Patrícia|Dona Neide|Lucas R.|Camila|Thiago|Beatriz N.|Rafael|Simone|João Pedro|Vanessa|Eduardo K.|Larissa|Sérgio|Cláudia|Gustavo|Renata T.|Paulo Henrique|Mariana|Antônio|Priscila|Felipe|Sandra|Leandro|Aline'.split(
    '|',
  )

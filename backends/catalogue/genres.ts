/** A kind of book, and the shop's own: by whom, how long, and what they are about. */
type Genre = {
  /**
   * Identifies the shelf in lower case, without accents and with hyphens for spaces, as in
   * 'ficcao-cientifica'. It differs from shelf to shelf and has to be written out, because it
   * can't be derived from the title: 'policiais' goes with the title 'Policial'. The book records
   * in books.ts don't contain it, so a book found by its title doesn't tell which `kind` it stood
   * under.
   */
  kind: string
  /**
   * The shelf's name in the form that people read, with accents and capitals. Like `kind`, it
   * stays with the shelf and isn't copied into the book records, so changing it leaves the results
   * of `bookOf` as they are. To change what a book's own record says, change `subject`.
   */
  title: string
  /**
   * What the record of every book on this shelf gives as its subject; books.ts copies it into each
   * of them, so one edit here changes them all. It is separate from `title` because the two may
   * differ: the shelf 'Poesia' has the subject 'Poesia brasileira', and 'Crescimento Pessoal' has
   * 'Desenvolvimento pessoal'. A shelf can't hold books of different subjects. A book that needs
   * its own belongs in the rows of books.ts, where each row names one.
   */
  subject: string
  /**
   * Four items in a fixed order, one fewer than a row in books.ts, which puts `subject` between
   * `pages` and `about`. `authors` is a single string with '|' between names: 'A Biblioteca
   * Submersa' has two and ends up with a list of two. Spell each name exactly like its key in the
   * `authors` record of books.ts, or looking up the author's text finds nothing. Titles must be
   * unique across all shelves and the rows of books.ts, because they share one map and the later
   * book would replace the earlier. An empty list is allowed and adds no books.
   */
  books: [title: string, authors: string, pages: number, about: string][]
}

/** The shelves of the bookshop beyond its novels, with what stands on each. */
export const genres: Genre[] = [
  {
    kind: 'fantasia',
    title: 'Fantasia',
    subject: 'Fantasia',
    books: [
      [
        'O Mapa de Areia',
        'Nara Fontes',
        412,
        'O mapa muda a cada maré e só uma aprendiz de cartógrafa sabe lê-lo. Quando o rei manda desenhá-lo de uma vez por todas, o mar responde.',
      ],
      [
        'A Guardiã dos Ventos',
        'Nara Fontes',
        368,
        'Em Altamira do Norte, cada vento tem nome e dono. Iara herda justamente aquele que ninguém consegue prender.',
      ],
      [
        'Os Sete Reinos de Barro',
        'Otávio Queiroz',
        456,
        'Um oleiro molda soldados para uma guerra que não é dele. Na sétima noite, um deles abre os olhos e pergunta por quê.',
      ],
      [
        'Dragões de Água Doce',
        'Otávio Queiroz',
        324,
        'Todos sabem que não há dragões no rio. Todos, menos os pescadores, que deixam para eles o primeiro peixe do dia.',
      ],
      [
        'A Biblioteca Submersa',
        'Nara Fontes|Otávio Queiroz',
        388,
        'Sob a represa há uma cidade, e nela uma biblioteca que continua emprestando livros. O prazo de devolução de Teo venceu há cem anos.',
      ],
      [
        'O Bosque que Anda',
        'Nara Fontes',
        296,
        'A cada lua nova o bosque avança um passo em direção à vila. Duas irmãs entram nele para descobrir do que as árvores fogem.',
      ],
    ],
  },
  {
    kind: 'terror',
    title: 'Terror',
    subject: 'Terror',
    books: [
      [
        'O Hóspede do Quarto 9',
        'Breno Salles',
        272,
        'O hotel tem oito quartos. Mesmo assim, toda madrugada alguém liga para a recepção do nono e pede mais um cobertor.',
      ],
      [
        'Sussurros no Casarão',
        'Breno Salles',
        304,
        'Uma restauradora raspa a tinta de uma parede e encontra, camada após camada, o próprio retrato.',
      ],
      [
        'A Boneca de Sal',
        'Ester Cunha',
        248,
        'Quem a leva da praia para casa passa a sonhar com o fundo do mar. Quem a devolve para de sonhar.',
      ],
      [
        'Não Abra a Janela',
        'Ester Cunha',
        216,
        'Décimo segundo andar, três da manhã, alguém bate no vidro. E pede desculpas pelo horário.',
      ],
      [
        'A Procissão das Três',
        'Breno Salles|Ester Cunha',
        288,
        'Nove contos de assombração recolhidos em nove cidades. Em todas, a mesma procissão passa sem fazer barulho.',
      ],
      [
        'Terra de Ninguém Dorme',
        'Ester Cunha',
        336,
        'A vila perdeu o sono há doze noites. O médico que chega para ajudar percebe que também não consegue mais sonhar.',
      ],
    ],
  },
  {
    kind: 'ficcao-cientifica',
    title: 'Ficção Científica',
    subject: 'Ficção científica',
    books: [
      [
        'Órbita Baixa',
        'Lucas Tavares',
        344,
        'Uma faxineira de estação espacial encontra um satélite que não consta em nenhum catálogo. Dentro dele, uma carta endereçada a ela.',
      ],
      [
        'Sertão Elétrico',
        'Lucas Tavares',
        312,
        'Em 2097, o sertão abastece de sol o mundo inteiro e vive no escuro. Até que uma eletricista resolve desligar a chave geral.',
      ],
      [
        'Memória de Aluguel',
        'Renata Hoffmann',
        280,
        'Alugam-se lembranças por hora. Marcos devolveu a sua no prazo, mas o casamento que ela guardava não quer ir embora.',
      ],
      [
        'O Último Sinal de Titã',
        'Renata Hoffmann',
        396,
        'A sonda parou de transmitir em 2061. Quarenta anos depois ela volta a chamar, e agora faz perguntas.',
      ],
      [
        'Cidade Espelho',
        'Lucas Tavares',
        328,
        'Cada morador tem um duplo do outro lado do vidro. O de Alice desapareceu, e ela é a principal suspeita.',
      ],
      [
        'As Máquinas de Chuva',
        'Renata Hoffmann',
        264,
        'Quem controla a chuva controla a colheita. Três agricultores aprendem a consertar o céu com peças de trator.',
      ],
    ],
  },
  {
    kind: 'policiais',
    title: 'Policial',
    subject: 'Policial',
    books: [
      [
        'Crime na Rua do Ouvidor',
        'Célio Brandão',
        292,
        'Um antiquário morto, onze relógios parados na mesma hora e um que insiste em andar. A detetive Célia Matos começa por ele.',
      ],
      [
        'A Testemunha Muda',
        'Célio Brandão',
        256,
        'Só o papagaio viu tudo. Pena que ele só repita o que a vítima dizia, e a vítima mentia muito.',
      ],
      [
        'Sete Pistas Falsas',
        'Ester Cunha',
        308,
        'O assassino deixa pistas para a polícia. A perita Lívia Prates descobre que o difícil é saber qual delas ele esqueceu.',
      ],
      [
        'O Caso do Trem das Onze',
        'Célio Brandão',
        276,
        'O passageiro da poltrona 14 embarcou vivo, desceu morto e, segundo o bilhete, nunca viajou.',
      ],
      [
        'Álibi de Carnaval',
        'Ester Cunha',
        240,
        'Quinhentas pessoas com a mesma fantasia e um só colar roubado. Quarta-feira, ao meio-dia, alguém vai ter que tirar a máscara.',
      ],
      [
        'Impressões de Giz',
        'Célio Brandão',
        232,
        'Uma professora aposentada reconhece a letra de um bilhete anônimo. Foi ela quem ensinou o culpado a escrever.',
      ],
    ],
  },
  {
    kind: 'poesia',
    title: 'Poesia',
    subject: 'Poesia brasileira',
    books: [
      [
        'Varal de Palavras',
        'Inês Valadares',
        128,
        'Poemas curtos para dias compridos, pendurados um a um como roupa que ainda guarda o cheiro do sol.',
      ],
      [
        'Caderno de Orvalho',
        'Joana Mourão',
        112,
        'Escritos entre as cinco e as seis da manhã, estes versos cabem no tempo de um café.',
      ],
      [
        'O Peso da Pluma',
        'Joana Mourão',
        144,
        'Sobre luto, leveza e o que fica nas gavetas. O livro mais lido da autora, em nova edição.',
      ],
      [
        'Quintal do Mundo',
        'Davi Monteiro',
        96,
        'Uma mangueira, um muro baixo e o universo do outro lado. Poemas para ler em voz alta.',
      ],
      [
        'Antes que a Tarde',
        'Joana Mourão',
        136,
        'Cinquenta sonetos que começam com a mesma palavra e nunca terminam no mesmo lugar.',
      ],
      [
        'Canções de Beira de Rio',
        'Inês Valadares|Joana Mourão',
        160,
        'Lavadeiras, barqueiros e peixes conversam em versos que nasceram para ser cantados.',
      ],
    ],
  },
  {
    kind: 'literatura-nacional',
    title: 'Literatura Nacional',
    subject: 'Literatura brasileira',
    books: [
      [
        'A Feira de Quarta',
        'Tomás Arruda',
        288,
        'Toda quarta-feira a praça vira cidade. Vinte personagens, uma balança viciada e o preço das coisas que não se vendem.',
      ],
      [
        'Chão de Mangue',
        'Joana Mourão',
        264,
        'Mãe e filha vivem do caranguejo e da maré. Quando chega a notícia da marina, o mangue escolhe um lado.',
      ],
      [
        'O Dono da Padaria',
        'Tomás Arruda',
        220,
        'Seu Amílcar abre às quatro da manhã há cinquenta anos. No dia em que a porta não sobe, o bairro descobre que não sabe viver sem ele.',
      ],
      [
        'Retrato de Família com Cachorro',
        'Inês Valadares',
        248,
        'Trinta anos de fotografias no mesmo sofá. Quem conta a história é o único que nunca olhou para a câmera.',
      ],
      [
        'Estrada de Boi',
        'Tomás Arruda',
        376,
        'Um menino, um tropeiro e oitenta léguas de poeira. A viagem que inventou uma cidade.',
      ],
      [
        'Lavadeiras do Alto',
        'Joana Mourão',
        232,
        'Elas conhecem a cidade pela roupa suja. Em 1964, uma mancha que não sai muda o destino de todas.',
      ],
    ],
  },
  {
    kind: 'crescimento-pessoal',
    title: 'Crescimento Pessoal',
    subject: 'Desenvolvimento pessoal',
    books: [
      [
        'Um Passo por Dia',
        'Renata Hoffmann',
        192,
        'Um método simples para começar o que você adia há anos: tarefas de cinco minutos, por trinta dias, sem culpa.',
      ],
      [
        'A Coragem de Dizer Não',
        'Sílvia Amorim',
        208,
        'Como proteger o seu tempo sem perder os amigos. Com frases prontas para o chefe, a família e o grupo do condomínio.',
      ],
      [
        'Dinheiro sem Susto',
        'Sílvia Amorim',
        224,
        'Da primeira planilha à reserva de emergência, com exemplos de quem ganha um, três ou dez salários mínimos.',
      ],
      [
        'Menos Tela, Mais Mesa',
        'Marina Sales',
        176,
        'Quarenta ideias para a família voltar a jantar junto, testadas por quem também não largava o celular.',
      ],
      [
        'O Hábito da Calma',
        'Sílvia Amorim',
        184,
        'Exercícios de respiração e de paciência para fazer na fila, no trânsito e antes de responder àquela mensagem.',
      ],
      [
        'Recomeçar aos Cinquenta',
        'Renata Hoffmann',
        216,
        'Doze pessoas que mudaram de profissão, de cidade ou de ideia contam o que ninguém avisou a elas.',
      ],
    ],
  },
]

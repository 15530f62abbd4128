type Exchange = [question: string, answer: string]

/** Asked about anything that is sold. */
export const general: Exchange[] = [
  [
    'Vem com nota fiscal?',
    'Olá! Sim, a nota fiscal vai no e-mail assim que o pedido sai do estoque. Bom dia!',
  ],
  [
    'Qual é o prazo de garantia e como faço para acionar?',
    'Olá, tudo bem? A garantia está nas informações técnicas do anúncio. Para acionar, basta abrir um chamado em Meus Pedidos.',
  ],
  [
    'Posso trocar se não gostar?',
    'Pode sim. Você tem 7 dias depois do recebimento para devolver, sem custo, com a embalagem original.',
  ],
  [
    'Dá para retirar na loja no mesmo dia?',
    'Depende do seu CEP. Digite o CEP no anúncio: quando há retirada perto de você, ela aparece entre as opções de entrega.',
  ],
  [
    'O produto é original?',
    'Olá! Sim, todos os nossos produtos são originais e comprados direto do fabricante.',
  ],
]

/** Asked about the products of one department. */
export const byDepartment: Record<string, Exchange[]> = {
  celulares: [
    [
      'Acompanha carregador na caixa?',
      'Olá! Acompanha só o cabo USB-C. O carregador é vendido separadamente.',
    ],
    [
      'Funciona com chip de qualquer operadora?',
      'Sim, o aparelho é desbloqueado e funciona com todas as operadoras do país.',
    ],
    [
      'É resistente à água?',
      'Ele resiste a respingos, mas não pode ser mergulhado. A garantia não cobre contato com líquidos.',
    ],
  ],
  'tv-e-video': [
    [
      'Já vem com o suporte de parede?',
      'Olá! O suporte não acompanha. O padrão de furação é VESA 200 x 200 mm.',
    ],
    ['Conecta com fone de ouvido sem fio?', 'Sim, por Bluetooth, no menu Som > Saída de áudio.'],
  ],
  informatica: [
    [
      'Dá para aumentar a memória depois?',
      'Olá! Sim, há um espaço livre para memória. Recomendamos fazer a troca em uma assistência autorizada.',
    ],
    [
      'Vem com sistema instalado e licença?',
      'Vem com o sistema instalado e pronto para usar, com licença original.',
    ],
  ],
  eletrodomesticos: [
    [
      'A instalação está incluída?',
      'Olá! A entrega é no local, mas a instalação é por conta do cliente. Indicamos a rede autorizada da marca.',
    ],
    [
      'Passa em porta de 70 cm?',
      'Confira a largura nas informações técnicas e deixe 5 cm de folga. Se precisar, as portas podem ser retiradas.',
    ],
  ],
  eletroportateis: [
    [
      'Pode ir na lava-louças?',
      'Olá! As partes removíveis podem. A base com o motor deve ser limpa só com pano úmido.',
    ],
    ['Tem na voltagem 220?', 'Sim! Escolha a voltagem acima do preço, antes de comprar.'],
  ],
  moveis: [
    [
      'Vem montado?',
      'Olá! Vem desmontado, com manual, ferragens e parafusos. Duas pessoas montam em cerca de duas horas.',
    ],
    ['Qual é o peso máximo suportado?', 'Suporta até 120 kg por lugar, bem distribuídos.'],
    ['O tecido solta tinta?', 'Não solta. Para limpar, use pano levemente úmido com sabão neutro.'],
  ],
  livros: [
    ['É a edição mais recente?', 'Olá! Sim, é a edição atual da editora.'],
    [
      'As letras são grandes? É para minha avó.',
      'O corpo do texto é confortável, de 12 pontos. Temos recebido elogios de leitores mais velhos.',
    ],
  ],
  beleza: [
    [
      'Serve para pele sensível?',
      'Olá! É testado dermatologicamente, mas sugerimos um teste no antebraço antes do primeiro uso.',
    ],
    ['Qual é a validade?', 'Enviamos sempre com no mínimo 12 meses de validade.'],
  ],
  brinquedos: [
    [
      'Precisa de pilhas? Elas vêm junto?',
      'Olá! Quando o brinquedo precisa de pilhas, elas não acompanham. O tamanho está na embalagem.',
    ],
    [
      'Para uma criança de 2 anos serve?',
      'Não recomendamos: há peças pequenas. A idade indicada é a partir de 3 anos.',
    ],
  ],
  esporte: [
    [
      'A numeração é a brasileira?',
      'Olá! Sim, numeração brasileira. Se ficar entre dois números, escolha o maior.',
    ],
    [
      'Aguenta uso diário?',
      'Aguenta, sim. É feito para uso frequente, com garantia contra defeitos de fabricação.',
    ],
  ],
  moda: [
    ['A forma é grande ou pequena?', 'Olá! A modelagem é normal. Consulte a tabela de medidas nas fotos.'],
    ['Encolhe depois de lavar?', 'Não encolhe se lavar com água fria e secar à sombra.'],
  ],
  automotivo: [
    [
      'Serve no Aurora Lume 2019?',
      'Olá! Consulte a compatibilidade no topo da página, escolhendo o seu veículo na garagem.',
    ],
    ['Qual é o ano de fabricação?', 'Trabalhamos só com lotes dos últimos 12 meses.'],
  ],
  bebes: [
    [
      'A partir de quantos meses pode usar?',
      'Olá! A idade e o peso indicados estão nas informações técnicas.',
    ],
    ['É fácil de lavar?', 'Sim, o tecido sai por zíper e vai à máquina no ciclo delicado.'],
  ],
  mercado: [
    ['Qual é a validade do lote atual?', 'Olá! O lote atual vence daqui a 8 meses ou mais.'],
    ['Contém glúten?', 'Pode conter traços. Confira a tabela completa na última foto.'],
  ],
  ferramentas: [
    ['É bivolt?', 'Olá! O carregador é bivolt automático.'],
    [
      'Encontro as peças de reposição com facilidade?',
      'Sim, há assistência autorizada em todas as capitais.',
    ],
  ],
  pet: [
    ['Serve para um cachorro de 12 kg?', 'Olá! Serve, sim. Até 15 kg, escolha o tamanho M.'],
    ['Pode lavar na máquina?', 'Pode, no ciclo delicado, sem alvejante.'],
  ],
}

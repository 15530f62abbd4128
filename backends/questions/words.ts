/*
 * Holds ready-made Portuguese questions with the shop's answers, one set for all products and one
 * for each topic. The code only supplies data: choosing pairs and attaching them to a product is
 * left to whoever imports it. The texts have no placeholders, so an answer reads the same for each
 * product it is given to. A new answer must therefore hold for the whole topic, as the fixed 62 dB
 * and 1.8 metres of cable do for devices. The lists are plain mutable arrays shared by their
 * importers, so a caller should copy one before sorting or adding to it.
 */
import type { Topic } from '../catalogue/topics'

/**
 * The question comes first. Both parts are strings, so the type checker rejects an entry with one
 * or three texts but does not notice two that are swapped. The number of pairs varies by topic,
 * from one for paper to three for phone, so a caller can't count on a second pair. The record by
 * topic is typed with Topic as its key, which means that adding a topic there fails to compile
 * until it gets its own list here.
 */
type Exchange = [question: string, answer: string]

/** Questions that suit any product. */
export const general: Exchange[] = [
  [
    'Vem com nota fiscal?',
    'Olá! Sim, a nota vai para o seu e-mail assim que o pedido sai do estoque. Bom dia!',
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
  [
    'Quanto tempo demora para despachar?',
    'Olá, tudo bem? Pedidos aprovados até as 14h saem no mesmo dia útil.',
  ],
]

/** Questions about one kind of product. */
export const byTopic: Record<Topic, Exchange[]> = {
  phone: [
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
  gadget: [
    ['Funciona com qualquer celular?', 'Olá! Sim, com Android e iOS dos últimos cinco anos.'],
    [
      'Precisa comprar pilha ou fonte à parte?',
      'Não precisa. Tudo o que é necessário para usar vem na caixa.',
    ],
  ],
  screen: [
    ['Já vem com o suporte de parede?', 'Olá! O suporte não acompanha. O padrão de furação é VESA.'],
    [
      'Qual é a quantidade de entradas HDMI?',
      'As conexões estão nas informações técnicas, logo abaixo do preço.',
    ],
  ],
  computer: [
    [
      'Dá para aumentar a memória depois?',
      'Olá! Sim, há um espaço livre. Faça a troca em uma assistência autorizada.',
    ],
    ['Vem com sistema instalado?', 'Vem com o sistema instalado e pronto para usar, com licença original.'],
  ],
  appliance: [
    [
      'A instalação está incluída?',
      'Olá! A entrega é no local, mas a instalação é por conta do cliente. Indicamos a rede autorizada da marca.',
    ],
    [
      'Passa em porta de 70 cm?',
      'Confira a largura no manual e deixe 5 cm de folga. Se precisar, as portas podem ser retiradas.',
    ],
  ],
  kitchen: [
    ['Pode ir na lava-louças?', 'Olá! As partes removíveis podem. A base deve ser limpa só com pano úmido.'],
    ['Serve para quantas pessoas?', 'O tamanho atende bem uma família de três a quatro pessoas.'],
  ],
  device: [
    [
      'Faz muito barulho?',
      'Olá! O nível de ruído é de 62 dB na velocidade média, parecido com uma conversa.',
    ],
    ['O cabo tem quantos metros?', 'São 1,8 metro de cabo.'],
  ],
  seat: [
    ['Qual é o peso máximo suportado?', 'Olá! Suporta até 120 kg por pessoa.'],
    ['O tecido solta tinta?', 'Não solta. Para limpar, use pano levemente úmido com sabão neutro.'],
  ],
  furniture: [
    [
      'Vem montado?',
      'Olá! Vem desmontado, com manual, ferragens e parafusos. Duas pessoas montam em duas horas.',
    ],
    ['A madeira é maciça?', 'A estrutura é de MDF com pintura resistente a riscos leves.'],
  ],
  story: [
    ['É a edição mais recente?', 'Olá! Sim, é a edição atual da editora.'],
    [
      'As letras são grandes? É para a minha avó.',
      'O texto tem corpo 12, confortável para a maioria dos leitores.',
    ],
  ],
  paper: [['Qual é o tamanho da folha?', 'Olá! As folhas medem 20 x 27,5 cm.']],
  care: [
    [
      'Serve para pele sensível?',
      'Olá! É testado, mas sugerimos um teste no antebraço antes do primeiro uso.',
    ],
    ['Qual é a validade?', 'Enviamos sempre com no mínimo 12 meses de validade.'],
  ],
  makeup: [['Sai com água?', 'Olá! Resiste à água, mas sai fácil com demaquilante.']],
  toy: [
    ['Para uma criança de 2 anos serve?', 'Olá! Não recomendamos: há peças pequenas. É a partir de 3 anos.'],
    [
      'Já vem com pilhas?',
      'Quando o brinquedo precisa de pilhas, elas não acompanham. O tipo está na caixa.',
    ],
  ],
  sport: [['Aguenta uso diário?', 'Olá! Aguenta, sim. É feito para uso frequente, com garantia de fábrica.']],
  clothes: [
    [
      'A forma é grande ou pequena?',
      'Olá! A modelagem é normal. Se ficar entre dois tamanhos, escolha o maior.',
    ],
    ['Encolhe depois de lavar?', 'Não encolhe se lavar com água fria e secar à sombra.'],
  ],
  accessory: [['Vem em embalagem para presente?', 'Olá! Vem na caixa da marca, que já é muito bonita.']],
  vehicle: [
    ['Qual é a data de fabricação?', 'Olá! Trabalhamos só com lotes dos últimos 12 meses.'],
    [
      'Como sei se serve no meu carro?',
      'Escolha o seu veículo na garagem, no topo da página, e ela responde.',
    ],
  ],
  diaper: [
    ['Serve para um bebê de 9 kg?', 'Olá! Para 9 kg, indicamos o tamanho M ou o G, se ele for comprido.'],
  ],
  baby: [['Pode ser esterilizado?', 'Olá! As partes de silicone podem, por até 5 minutos em água fervente.']],
  food: [['Contém glúten?', 'Olá! Pode conter traços. A tabela completa está na embalagem.']],
  cleaning: [['Pode usar na máquina de abertura frontal?', 'Olá! Pode, use metade da medida indicada.']],
  tool: [['Encontro as peças de reposição?', 'Olá! Sim, há assistência autorizada em todas as capitais.']],
  pet: [['Serve para um cachorro de 12 kg?', 'Olá! Serve, sim. A tabela por peso está na embalagem.']],
  code: [['Como recebo o código?', 'Olá! Ele chega no seu e-mail logo depois da aprovação do pagamento.']],
}

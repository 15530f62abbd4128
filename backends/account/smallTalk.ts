export type Attachment = { name: string; href: string; size: number; contentType: string }
type Line = {
  hoursAgo: number
  side: 'LEFT' | 'RIGHT'
  text?: string
  title?: string
  typeName?: string
  attachment?: Attachment
}

/** A conversation about a late parcel, long enough for three pages, with nine messages a day. */
export const smallTalk = (files: string): Line[] => [
  ...talk(
    74,
    'Oi! Comprei um celular com vocês. Ele vem com nota fiscal?|Oi, tudo bem? Vem sim, dentro da caixa e também por e-mail.|Perfeito. E a capinha vem junto?|Vem uma capinha transparente de brinde.|Que bom! Dá para embrulhar para presente?|Dá, é só nos dizer o que escrever no cartão.|“Feliz Natal, pai!”|Anotado!|Obrigada!',
  ),
  ...talk(
    50,
    'Bom dia! Já separaram o meu pedido?|Bom dia! Separamos ontem à noite.|Sai hoje?|Sai hoje à tarde, com a transportadora Rota Certa.|Posso trocar o endereço?|Agora não conseguimos mais, ele já está na etiqueta.|Sem problema, alguém recebe.|Combinado.|Até mais!',
  ),
  ...talk(26, 'Oi de novo. O rastreio não muda desde ontem.|Oi! Vamos falar com a transportadora.|Obrigada.'),
  {
    hoursAgo: 22,
    side: 'LEFT',
    typeName: 'FORWARD',
    title: 'Conversa encaminhada para a equipe de entregas.',
  },
  { hoursAgo: 5, side: 'LEFT', text: 'Encontramos o pacote: ele está na sua cidade.' },
  {
    hoursAgo: 5,
    side: 'LEFT',
    attachment: file(`${files}/pacote.jpg`, 'pacote.jpg'),
  },
  {
    hoursAgo: 5,
    side: 'LEFT',
    attachment: file('https://loja.example/notas/7718220.pdf', 'nota-fiscal.pdf', 'application/pdf'),
  },
  { hoursAgo: 4, side: 'RIGHT', text: 'Que alívio! Chega amanhã?' },
  { hoursAgo: 3, side: 'LEFT', text: 'Chega amanhã, das 8h às 18h.' },
]

/** A short conversation after a parcel arrived, `hoursSince` hours ago. */
export const thanks = (hoursSince: number, product = 'produto'): Line[] => [
  { hoursAgo: hoursSince - 2, side: 'LEFT', text: `Oi! Seu ${product} chegou bem?` },
  { hoursAgo: hoursSince - 4, side: 'RIGHT', text: 'Chegou, obrigada!' },
]

/** Lines that customer and shop write in turn, the customer first. */
const talk = (hoursAgo: number, lines: string) =>
  lines.split('|').map((text, place): Line => ({ hoursAgo, side: place % 2 ? 'LEFT' : 'RIGHT', text }))

function file(href: string, name: string, contentType = 'image/jpg'): Attachment {
  return { name, href, size: 48_213, contentType }
}

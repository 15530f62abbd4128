import { productsOf } from '../catalogue/products'
import { page, productItem } from './blocks'
import type { Edition } from './edition'

/** A page that asks for customers' opinions: a poll, a survey, and the sign-up for e-mails. */
export function yourOpinionPage({ draw, brand }: Edition) {
  return page('sua-opiniao', {
    contenttop1: {
      type: 'zemba-banner',
      children: [draw.picture(['presenter'], 'Fale com a gente', 'a loja muda com você')],
    },
    contenttop2: {
      type: 'app-poll',
      question: 'Onde você prefere receber suas compras?',
      option1: 'Em casa',
      option2: 'No trabalho',
      option3: 'Numa loja perto de mim',
      option4: '',
      other: 'sim',
    },
    contenttop3: {
      type: 'app-poll-wrapper',
      header: 'Três perguntas sobre o app',
      callToAction: 'Responda em um minuto e ajude a escolher o que vem por aí.',
      buttonText: 'participar',
      finalTitle: 'Anotado!',
      finalText: 'Suas respostas chegam hoje mesmo a quem faz o app. Obrigado pela ajuda.',
      finalButtonText: 'concluir',
      children: [
        question('O que você mais faz no app?', [
          'Procuro ofertas',
          'Comparo preços',
          'Acompanho meus pedidos',
          'Passeio sem pressa',
        ]),
        question('O que faria você comprar mais vezes?', [
          'Frete grátis a partir de um valor menor',
          'Entrega no mesmo dia',
          'Mais fotos e avaliações de outros clientes',
          'Parcelas que cabem no mês',
          'Retirar na loja sem fila',
        ]),
        { ...question('E o que falta no app?', ['Nada, está ótimo', 'Lista de presentes']), other: 'sim' },
      ],
    },
    contentmiddle1: {
      type: 'zemba-cr',
      crTitle: 'Ofertas antes de todo mundo',
      opt: 'in',
      eventId: '4107',
      eventName: 'CR_APP_OPINIAO',
      origin: `app_${brand}_opiniao`,
      confirmation: 'false',
      mgmEventId: '4108',
      urlPolitica: 'hotsite/privacidade',
      keepVisibleWithLoggedUser: 'Sim',
      backgroundColor: '#1d2740',
      fontColor: 'white',
    },
    contentmiddle2: {
      type: 'zemba-carousel',
      showcaseTitle: 'Vocês pediram, voltou',
      buttonText: 'ver todos',
      buttonLink: 'categoria/eletroportateis',
      children: productsOf('eletroportateis').slice(6, 14).map(productItem),
    },
  })
}

const question = (text: string, options: string[]) => ({
  type: 'app-poll',
  question: text,
  ...Object.fromEntries(options.map((option, index) => [`option${index + 1}`, option])),
})

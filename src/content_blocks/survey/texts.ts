import type { BrandKey } from '../../core/brand'

type Texts = {
  score: { title?: string; description: string; unlikeText?: string; likeText?: string }
  question: { title: string; subtitle: string; placeholder: string }
  message: { title: string; subtitle: string }
  /** Only where the brand asks for a review in the store. */
  review?: { title: string; subtitle: string }
}

const ovra: Texts = {
  score: {
    title: 'queremos saber!',
    description: 'de 0 a 10, o quanto você recomendaria este app a um amigo?',
    unlikeText: 'muito improvável',
    likeText: 'muito provável',
  },
  question: {
    title: 'você deu nota',
    subtitle: 'como podemos melhorar?',
    placeholder: 'por favor, escreva aqui...',
  },
  message: { title: 'obrigado!', subtitle: 'sua participação foi muito importante!' },
}

/** What the survey says in each brand. */
export const surveyTexts: Record<BrandKey, Texts> = {
  ovra,
  vrun: ovra,
  teka: {
    score: {
      description: 'De 0 a 10, qual a chance de você recomendar o nosso app?',
      unlikeText: 'Pouco',
      likeText: 'Muito',
    },
    question: {
      title: 'Você deu nota',
      subtitle: 'Como podemos melhorar?',
      placeholder: 'Escreva aqui...',
    },
    message: { title: 'Valeu!', subtitle: 'Sua opinião é muito importante\npra gente.' },
    review: {
      title: 'O Tek agradece pela moral!',
      subtitle: 'Topa deixar sua avaliação do app pra todo mundo ver? Não vai demorar nada!',
    },
  },
  pilo: {
    score: { description: 'De 0 a 10, o quanto você recomendaria nosso app?' },
    question: {
      title: 'No que a gente pode melhorar?',
      subtitle: 'Você deu nota',
      placeholder: 'Comente aqui',
    },
    message: {
      title: 'Obrigado!',
      subtitle: 'Sua opinião nos ajuda a construir uma experiência extraordinária!',
    },
    review: {
      title: 'A família Pilostra agradece pela nota!',
      subtitle: 'Agora, conte pra todo mundo o quanto você ama o nosso app!',
    },
  },
}

export const scoreWords = [
  'zero',
  'um',
  'dois',
  'três',
  'quatro',
  'cinco',
  'seis',
  'sete',
  'oito',
  'nove',
  'dez',
]

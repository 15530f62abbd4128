/*
 * Builds the quiz block: a start screen, two final screens and the questions. All answers and the
 * right one are sent along, so the app can judge the result without asking again. Buttons take the
 * brand's colour, and the link after a perfect score opens in the brand's own app.
 */
import type { Edition } from './edition'

/**
 * The number of the right answer counts from 1, not 0: in the first question 2 means 'Chuveiro
 * elétrico'. The tuple demands exactly four answers, as the block has four named fields for them.
 */
type Question = [question: string, answers: [string, string, string, string], right: number]
/**
 * The texts below speak of three questions, so adding or removing one here means changing those
 * texts too.
 */
const questions: Question[] = [
  [
    'Qual aparelho gasta mais energia em uma casa brasileira?',
    ['Geladeira', 'Chuveiro elétrico', 'Televisão', 'Roteador'],
    2,
  ],
  [
    'Você quer uma TV para uma sala em que o sofá fica a dois metros da tela. Que tamanho cansa menos a vista?',
    [
      '32 polegadas',
      'Entre 43 e 50 polegadas',
      '75 polegadas, quanto maior melhor',
      'Tanto faz: o que conta é a resolução',
    ],
    2,
  ],
  [
    'O que significa um celular com proteção IP68?',
    [
      'Resiste a pó e a mergulhos rasos',
      'Tem 68 GB livres',
      'Carrega em 68 minutos',
      'Funciona em 68 países',
    ],
    1,
  ],
]

/** A quiz about products for the home, with a coupon for a perfect score. */
export function playQuiz({ draw, tone: { colour }, brand }: Edition) {
  const app = brand.slice(0, 4)
  // Draws a banner without shapes and with blanks for its texts, since the quiz lays its own
  // titles over it. Blue serves the start and the failure, green the success.
  const ground = (tint?: 'green' | 'blue') => draw.banner([], ' ', ' ', { size: [750, 670], tint }).big
  const button = `#${colour}`
  // The number of the right answer is sent as text, so 2 becomes '2'.
  return {
    type: 'quiz',
    backgroundStart: ground('blue'),
    quizTitle: 'Você entende de casa?',
    descriptionStart: 'Três perguntas, um minuto. Acerte todas e descubra o prêmio.',
    buttonStartText: 'começar',
    buttonStartColor: button,
    backgroundFinalSucess: ground('green'),
    titleFinalSucess: 'Gabaritou!',
    descriptionFinalSucess: 'Use o cupom CASA10 e ganhe 10% a partir de R$ 300.',
    shareLinkFinalSucess:
      'Acertei tudo no quiz da casa. E você? https://www.loja.example/hotsite/jogue-e-descubra',
    buttonTextFinalSucess: 'ver as ofertas',
    buttonColorFinalSucess: button,
    buttonLinkFinalSucess: `${app}://navigation/hotsite/semana-da-casa`,
    backgroundFinalFail: ground('blue'),
    titleFinalFail: 'Quase lá',
    descriptionFinalFail: 'O prêmio espera por quem acerta as três.',
    shareLinkFinalFail: 'Será que você acerta? https://www.loja.example/hotsite/jogue-e-descubra',
    buttonTextRestart: 'tentar de novo',
    buttonColorRestart: button,
    children: questions.map(([question, [answerOne, answerTwo, answerThree, answerFour], right]) => ({
      type: 'quiz-question',
      question,
      answerOne,
      answerTwo,
      answerThree,
      answerFour,
      correctAnswer: String(right),
      backgroundColor: '#2b3a55',
      questionBackgroundColor: '#1d2740',
      progressBarColor: '#f2bf3a',
    })),
  }
}

/*
 * Puts the quiz, the wizard and the countdown into states that ordinary content seldom reaches:
 * very long texts, a path that ends nowhere, a result shown at once and a deadline a few hours
 * off. The blocks are plain objects passed as children, the way published content arrives.
 */
import { ContentKit } from '../../../src/content_engine'
import { writeDate } from '../../../src/core/formats'
import type { Specimens } from '../specimen'

const long = 'Uma resposta tão comprida que num telefone pequeno não cabe em uma só linha, nem em duas'
/**
 * The one short answer stands among three long ones, so that uneven heights show side by side.
 */
const question = {
  type: 'quiz-question',
  question: `${long}. E agora, o que fazer com esta pergunta?`,
  answerOne: long,
  answerTwo: long,
  answerThree: 'Curta',
  answerFour: long,
  correctAnswer: 3,
  backgroundColor: '#2b3a55',
}
/**
 * The only answer points to a block id that no block in the list has, as this block is the
 * wizard's sole child.
 */
const deadEnd = {
  blockId: 'a',
  type: 'wizard-question-block',
  question: 'Uma pergunta cuja resposta não leva a lugar nenhum',
  children: [{ _id: '1', answer: 'Tentar assim mesmo', nextBlock: 'nenhum' }],
}
const result = {
  blockId: 'r',
  type: 'wizard-final-block',
  beforeTitleText: 'Combina com você:',
  titleText: 'uma tarde de leitura',
  description: `${long}. ${long}. ${long}. ${long}.`,
  callToAction: 'ver livros',
  linkUrl: 'categoria/livros',
}

/**
 * The final date is worked out once, when the module loads, so drawing again doesn't push it back.
 * It lies 5 * 3600000 ms, or five hours, ahead; loaded after 19:00, it falls on the next day.
 */
export const specimens: Specimens = {
  'a quiz without pictures, its texts as long as they get': (
    <ContentKit.Quiz
      componentData={{
        quizTitle: 'Sem imagem',
        descriptionStart: 'Começa do mesmo jeito.',
        buttonStartText: 'começar',
        buttonTextRestart: 'tentar de novo',
        children: [question],
      }}
      width={360}
    />
  ),
  'a wizard that leads nowhere': <ContentKit.Wizard componentData={{ children: [deadEnd] }} />,
  'the result of a wizard': <ContentKit.Wizard componentData={{ children: [result] }} configs={{}} />,
  'a last day without a picture': (
    <ContentKit.ProgressBarTimer
      publicationData={{}}
      configs={{}}
      componentData={{
        finalDate: writeDate(new Date(Date.now() + 5 * 3600000), 'DD/MM/YYYY HH:mm:ss'),
        textColor: 'escuro',
        backgroundColor: '#ffeb3b',
        firstText: 'hoje',
        lastText: 'amanhã',
      }}
    />
  ),
}

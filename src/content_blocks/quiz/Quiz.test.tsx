import { act, fireEvent, screen, within } from '@testing-library/react-native'
import { Share, View } from 'react-native'
import { startPhone } from '../../../testing/phone'
import { Quiz } from './Quiz'

const question = (name: string, correctAnswer: number | string) => ({
  _id: name,
  type: 'quiz-question',
  question: `Pergunta ${name}`,
  answerOne: `${name} um`,
  answerTwo: `${name} dois`,
  correctAnswer,
})
const component = {
  _id: 'casa',
  buttonStartText: 'começar',
  titleFinalSucess: 'Gabaritou!',
  buttonTextFinalSucess: 'ver ofertas',
  buttonLinkFinalSucess: 'pilo://casa',
  buttonTextRestart: 'de novo',
  shareLinkFinalFail: 'Tente você',
  children: [question('A', '2'), { type: 'zemba-image' }, question('B', 1)],
}

/** Two quizzes on one page; all that a customer does concerns the first. */
function start() {
  jest.useFakeTimers()
  const phone = startPhone()
  const page = (
    <>
      <View testID="played">
        <Quiz componentData={component} />
      </View>
      <View testID="other">
        <Quiz componentData={component} />
      </View>
    </>
  )
  const { unmount } = phone.draw(page)
  const quiz = within(screen.getByTestId('played'))
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))
  return {
    ...phone,
    unmount,
    quiz,
    press: (name: string) => fireEvent.press(quiz.getByText(name)),
    choose: (answer: string) => {
      fireEvent.press(quiz.getByRole('radio', { name: answer }))
      pass(1000)
      pass(2000)
    },
    told: () =>
      phone.shell.calls.flatMap(({ operation, args }) => (operation === 'trackADBAction' ? [args[1]] : [])),
  }
}

test('a quiz is lost, tried again and won', async () => {
  const { quiz, press, choose, told, shell } = start()
  press('começar')
  choose('A dois')
  expect(quiz.getByText('2 / 2')).toBeOnTheScreen()
  choose('B dois')
  expect(quiz.getByText('Você acertou 1 pergunta!')).toBeOnTheScreen()
  const share = jest.spyOn(Share, 'share').mockRejectedValue(new Error('nada com que compartilhar'))
  fireEvent.press(quiz.getByRole('button', { name: 'Compartilhar' }))
  expect(share).toHaveBeenCalledWith({ message: 'Tente você', title: 'Compartilhar' })
  press('de novo')
  press('começar')
  choose('A dois')
  choose('B um')
  press('ver ofertas')
  await act(() => jest.advanceTimersByTimeAsync(0))
  expect(shell.links).toEqual(['pilo://casa'])

  const answered = (id: string, questionNumber: number, chooseCorrectAnswer: boolean) => ({
    action: 'PILO:Quiz:QuestionAnswered',
    id,
    questionNumber,
    chooseCorrectAnswer,
  })
  const finished = { action: 'PILO:Quiz:Finished', id: 'casa', totalQuestions: 2 }
  const started = { action: 'PILO:Quiz:Started', id: 'casa' }
  expect(told()).toEqual([
    started,
    answered('A', 1, true),
    answered('B', 2, false),
    { ...finished, score: 1 },
    { action: 'PILO:Quiz:Shared', id: 'casa' },
    { action: 'PILO:Quiz:Restart', id: 'casa' },
    started,
    answered('A', 1, true),
    answered('B', 2, true),
    { ...finished, score: 2 },
  ])
  expect(within(screen.getByTestId('other')).queryByText('Gabaritou!')).toBeNull()
})

test('a page that is left takes the quiz’s time along', () => {
  const { unmount, press, quiz, told } = start()
  press('começar')
  fireEvent.press(quiz.getByRole('radio', { name: 'A dois' }))
  unmount()
  act(() => jest.advanceTimersByTime(5000))
  expect(told()).toHaveLength(1)
})

test('of two presses in the same instant, the first counts', () => {
  const { quiz, press, told } = start()
  act(() => {
    press('começar')
    press('começar')
  })
  const radio = (name: string) => quiz.getByRole('radio', { name })
  act(() => {
    fireEvent.press(radio('A um'))
    fireEvent.press(radio('A dois'))
  })
  expect(radio('A um')).toBeChecked()
  expect(told()).toHaveLength(1)
})

/*
 * Plays polls through a simulated phone, from the press of a button to the requests that reach the
 * collector. The start helper draws with a fixed customer and reduces the requests to question,
 * answer and customer number, which the tests compare in order. The tests of the series also look
 * at the phone's storage, where the finished invitation is kept.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { passASecond } from '../../../testing/passASecond'
import { startPhone } from '../../../testing/phone'
import { PollContainer } from './PollContainer'
import { PollWrapper } from './PollWrapper'

const question = (text: string, more = {}) => ({ question: text, option1: 'Sim', option2: 'Não', ...more })
/**
 * Allows an answer in own words and adds two fields that must not become choices: an empty option
 * and a field whose name doesn't begin with "option". With "Sim", "Não" and the free answer that
 * leaves three radios.
 */
const own = { other: 'sim', option3: '', nota: 'x' }

function start() {
  const phone = startPhone({ brand: 'ovra', customer: 'ana' })
  // Reads the requests afresh at each call, so that waitFor can ask again until they have arrived.
  const told = async () =>
    (await phone.requests()).map(({ body }) => {
      const { question: asked, answer, customerId } = (body as { data: Record<string, unknown> }).data
      return [asked, answer, customerId]
    })
  return { ...phone, told }
}
const press = (role: 'button' | 'radio', name: string) => fireEvent.press(screen.getByRole(role, { name }))

test('a lone poll sends its answer with each press, once for a double one', async () => {
  const { draw, told } = start()
  draw(<PollContainer componentData={question('Gostou?', own)} />)
  expect(screen.getAllByRole('radio')).toHaveLength(3)
  // Nothing is chosen yet, so the button is disabled and this press sends nothing.
  press('button', 'enviar')
  press('radio', 'Sim')
  press('button', 'enviar')
  press('button', 'enviar')
  // Lets the gate open again. Of the four presses, the first was disabled and the third came too
  // soon after the second, which leaves two requests.
  passASecond()
  press('button', 'enviar')
  await waitFor(async () => expect(await told()).toEqual(Array(2).fill(['Gostou?', 'Sim', '7001'])))
})

test('each poll has an answer of its own words, which is not chosen while it is empty', async () => {
  const { draw, told } = start()
  draw(
    <>
      <PollContainer componentData={question('A?', own)} />
      <PollContainer componentData={question('B?', own)} />
    </>,
  )
  const others = () => screen.getAllByRole('radio', { name: 'Outro' })
  expect(screen.queryAllByRole('radio', { checked: true })).toEqual([])
  // Typing in the second poll is enough to choose its free answer. The first poll keeps its own
  // empty field and must stay unchecked.
  fireEvent.changeText(screen.getAllByPlaceholderText(' Outro')[1]!, 'Talvez')
  expect(others().map((one) => one.props.accessibilityState.checked as boolean)).toEqual([false, true])
  fireEvent.press(screen.getAllByRole('button', { name: 'enviar' })[1]!)
  await waitFor(async () => expect(await told()).toEqual([['B?', 'Talvez', '7001']]))
})

/**
 * The middle child has no question and is left out, so the series has two questions and not three.
 */
const series = {
  header: 'Sua vez',
  callToAction: 'Responda',
  buttonText: 'participar',
  finalTitle: 'Obrigado',
  finalButtonText: 'concluir',
  children: [question('Um?'), { option1: 'sem pergunta' }, question('Dois?')],
}

test('a series is answered question by question, and not found again', async () => {
  const { draw, told, shell } = start()
  const view = draw(<PollWrapper componentData={series} />)
  fireEvent.press(await screen.findByText('participar'))
  // Sending an answer brings up the next question, so the same two presses serve for both; after
  // the second, the closing page follows.
  for (const answer of ['Sim', 'Não']) {
    press('radio', answer)
    press('button', 'enviar')
  }
  press('button', 'concluir')
  await waitFor(() => expect(screen.queryByText('participar')).not.toBeOnTheScreen())
  // The invitation's text is stored, not the header, as the comparison is made with callToAction.
  expect(shell.storage['@poll_question']).toBe('Responda')
  expect(await told()).toEqual([
    ['Um?', 'Sim', '7001'],
    ['Dois?', 'Não', '7001'],
  ])
  view.unmount()
  // Drawn anew, both read what the first run stored. The second has another callToAction and
  // therefore still invites.
  draw(
    <>
      <PollWrapper componentData={series} />
      <PollWrapper componentData={{ ...series, buttonText: 'outra', callToAction: 'Mais' }} />
    </>,
  )
  // An invitation appears after the storage has been read. Without this wait, "participar" could
  // be missing merely because nothing is known yet.
  await screen.findByText('outra')
  expect(screen.queryByText('participar')).toBeNull()
})

test('a page that comes back hides what was finished above it', async () => {
  const { draw, shell } = start()
  draw(<PollWrapper componentData={series} configs={{ screen_id: 'Hotsite-1' }} />)
  await screen.findByText('participar')
  // Changes the storage behind the mounted block, as another page would. The block notices when
  // its own screen appears again, which is why the event carries the same screen_id.
  shell.storage['@poll_question'] = 'Responda'
  act(() => shell.emit('screenDidAppear', { screen_id: 'Hotsite-1' }))
  await waitFor(() => expect(screen.queryByText('participar')).not.toBeOnTheScreen())
})

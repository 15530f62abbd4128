/*
 * Plays the wizard through on a simulated phone, from taps on visible texts to the analytics calls
 * that reach the shell. The fixtures form a small graph: question `a` leads to `b`, and `b` to the
 * result `livro`. `start` draws it under fake timers and returns `press`, which waits out the
 * fades, and `told`, which condenses the logged events.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { Share } from 'react-native'
import { startPhone, type PhoneOptions } from '../../../testing/phone'
import type { PublishedItem } from '../../content_engine'
import { Wizard } from './Wizard'

/**
 * Answer ids count from 0 within each question, so "Sim" has the id "0" in both; the test of the
 * marked answer relies on that clash.
 */
const question = (blockId: string, text: string, ...answers: [answer: string, nextBlock: string][]) => ({
  blockId,
  type: 'wizard-question-block',
  question: text,
  children: answers.map(([answer, nextBlock], index) => ({ _id: `${index}`, answer, nextBlock })),
})
/**
 * No block has the id "nada", so "Não" leads to the dead end.
 */
const first = question('a', 'Gosta de ler?', ['Sim', 'b'], ['Não', 'nada'])
const second = question('b', 'Em papel?', ['Sim', 'livro'], ['Não', 'a'])
const result = {
  blockId: 'livro',
  type: 'wizard-final-block',
  beforeTitleText: 'Leve',
  titleText: 'um livro',
  callToAction: 'ver livros',
  linkUrl: 'categoria/livros',
  shareMessage: 'Veja só',
  children: [{ type: 'zemba-title', contentTitle: 'Mais vendidos' }, { type: 'zemba-carousel' }],
}

async function start(options: PhoneOptions, children: PublishedItem[] = [first, second, result]) {
  // Set before anything is drawn, so that the fades run on the fake clock.
  jest.useFakeTimers()
  const phone = startPhone(options)
  const settle = () => act(() => jest.advanceTimersByTimeAsync(1500))
  const { unmount } = phone.draw(<Wizard publicationData={{ name: 'Guia' }} componentData={{ children }} />)
  await settle()
  return {
    ...phone,
    unmount,
    // Waits after the press, since a tap that comes during a fade is dropped.
    press: async (name: string) => {
      fireEvent.press(screen.getByText(name))
      await settle()
    },
    // Keeps the `logEvent` calls alone, each as its name, the number of blocks visited and its
    // params.
    told: () =>
      phone.shell.calls.flatMap(({ operation, args: [name, data] }) => {
        const { history, params } = (data ?? {}) as { history: unknown[]; params: unknown }
        return operation === 'logEvent' ? [[name, history.length, params]] : []
      }),
  }
}

test('answers lead on and back, to a result and a new beginning', async () => {
  const { press, told, unmount } = await start({ brand: 'pilo' })
  expect(screen.queryByText('Anterior')).toBeNull()
  await press('Sim')
  await press('Anterior')
  expect(screen.getByText('Gosta de ler?')).toBeOnTheScreen()
  await press('Sim')
  await press('Sim')
  expect(screen.getByText('Leve um livro')).toBeOnTheScreen()
  expect(screen.getByText('Mais vendidos')).toBeOnTheScreen()
  await press('Começar novamente')
  expect(screen.getByText('Gosta de ler?')).toBeOnTheScreen()
  unmount()
  const about = { result: 'um livro' }
  // The way back shortens the history, so the result is the third block (`a`, `b`, `livro`) and
  // not the fifth. The restart begins a new history of one, which is what leaving then reports.
  expect(told()).toEqual([
    ['WIZARD_FINAL_REACHED', 3, about],
    ['WIZARD_RESET', 3, about],
    ['WIZARD_ABANDON', 1, {}],
  ])
})

// Answers are remembered by question: "0" chosen in `a` must not mark the "0" of `b`.
test('a step back shows the answer that was given, and no other question takes it for its own', async () => {
  const { press } = await start({ brand: 'ovra' })
  const marked = () => screen.queryAllByRole('radio', { checked: true })
  await press('Sim')
  expect(screen.getByText('2) Em papel?')).toBeOnTheScreen()
  expect(marked()).toEqual([])
  await press('anterior')
  expect(screen.getByText('1) Gosta de ler?')).toBeOnTheScreen()
  expect(marked()).toEqual([screen.getByRole('radio', { name: 'Sim' })])
})

test('a result leads on, and is shared', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' })
  // With the result as the only block the wizard opens on it, so arrival is reported without any
  // answer.
  const { press, told, shell, unmount } = await start({ brand: 'ovra' }, [result])
  await press('ver livros')
  expect(shell.links).toEqual(['ovra://navigation/categoria/livros'])
  fireEvent.press(screen.getByRole('button', { name: 'Compartilhar' }))
  expect(share).toHaveBeenCalledWith({ message: 'Veja só\n\ncategoria/livros' })
  unmount()
  // Leaving from a result counts as FINISH, not ABANDON.
  expect(told().map(([name]) => name)).toEqual([
    'WIZARD_FINAL_REACHED',
    'WIZARD_CTA',
    'WIZARD_SHARE',
    'WIZARD_FINISH',
  ])
})

test('an answer that leads nowhere says so, and the wizard starts anew', async () => {
  const { press, told } = await start({ brand: 'vrun' })
  await press('Não')
  await press('TENTAR NOVAMENTE')
  expect(screen.getByText('Gosta de ler?')).toBeOnTheScreen()
  const message = 'Impossível encontrar um resultado com as respostas informadas'
  // The history holds two entries: the question, and undefined for the block that wasn't found.
  expect(told()).toEqual([['WIZARD_ERROR', 2, { message }]])
})

// The first block's id is looked up in the same map, so even the opening question is the later of
// the two.
test('of two blocks with one id the later one shows, and without blocks there is nothing', async () => {
  await start({}, [first, question('a', 'Gosta de cozinhar?')])
  expect(screen.getByText('Gosta de cozinhar?')).toBeOnTheScreen()
  await start({}, [])
  expect(screen.toJSON()).toBeNull()
})

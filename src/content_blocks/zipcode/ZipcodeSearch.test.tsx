/*
 * Checks when the search tells a code to its owner and which presses it lets through. Both
 * callbacks write to one list, so the tests also see the order of codes and presses.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { ZipcodeSearch, type ZipcodeSearchProps } from './ZipcodeSearch'

function search(props: ZipcodeSearchProps = {}) {
  const told: string[] = []
  const tell = (word: string) => told.push(word)
  // `more` comes last and is laid over the first props, not over the previous answer: an answer
  // without `canBePrime` takes it away again.
  const block = (more: ZipcodeSearchProps) => (
    <ZipcodeSearch placeholderText="CEP" onComplete={tell} onPress={tell} {...props} {...more} />
  )
  const { rerender } = startPhone().draw(block({}))
  const field = () => screen.getByPlaceholderText('CEP')
  // Draws the same component again, so the typed code survives the answer.
  return { told, field, answer: (more: ZipcodeSearchProps) => rerender(block(more)) }
}

test('a postal code is told once it is whole, and the answer leads on or back', () => {
  const { told, field, answer } = search()
  fireEvent.changeText(field(), '0131010')
  fireEvent.changeText(field(), '01310-100')
  // The same whole code again must not be told twice.
  fireEvent.changeText(field(), '01310-100')
  const result = { backButtonTitle: 'outro CEP', doneButtonTitle: 'assinar', info: {} }
  answer({ zipcodeSearchResult: result, canBePrime: true })
  expect(screen.queryByPlaceholderText('CEP')).toBeNull()
  fireEvent.press(screen.getByText('assinar'))
  expect(told).toEqual(['01310-100', 'prime'])
  answer({ zipcodeSearchResult: result })
  expect(screen.queryByText('outro CEP')).toBeNull()
})

test('a postal code takes no press before it is whole', () => {
  // The button shows although nothing was typed, so the press reaches the check for a whole code.
  const { told } = search({ zipcodeSearchResult: { backButtonTitle: 'outro CEP' }, canBePrime: true })
  fireEvent.press(screen.getByText('outro CEP'))
  expect(told).toEqual([])
})

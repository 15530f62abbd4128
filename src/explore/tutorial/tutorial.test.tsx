import { fireEvent, screen } from '@testing-library/react-native'
import { exploreSettings } from '../../../preview/shell/exploreSettings'
import { startPhone, world } from '../../../testing/phone'
import { Explore } from '../entry/Explore'
import { FirstLaunch } from './FirstLaunch'

test('a tutorial that fails to come can be asked for again, and leads to the profiles and their products', async () => {
  const { breakBackEnd, draw, shell } = startPhone({ brand: 'vrun', customer: 'ana' })
  await breakBackEnd({ match: '/explore/tutorial', status: 503, times: 1 })
  const configs = { ...exploreSettings(world), brand: 'vrun', screen_id: 'tutorial' }
  draw(<Explore Edition={FirstLaunch} {...shell.credentials()} configs={configs as never} />)
  fireEvent.press(await screen.findByText('Tentar novamente'))
  expect(await screen.findByText('Deslize e descubra')).toBeTruthy()
  fireEvent.press(screen.getByText('Explorar novos produtos'))
  expect(shell.calls).toContainEqual(
    expect.objectContaining({ operation: 'logEvent', args: ['INITIATED_EXPLORE', { pages_tutorial: 1 }] }),
  )
  fireEvent.press(await screen.findByLabelText('Games'))
  fireEvent.press(screen.getByText('Descobrir produtos!'))
  expect(await screen.findAllByRole('button', { name: /^Favoritar/ })).toBeTruthy()
})

/*
 * Checks the personal banner on a simulated phone: what customers and visitors see, where a press
 * leads, and that nothing is drawn without pictures. The tests share one set of published fields
 * and a helper that draws the banner and returns the phone, whose shell logs in and out and
 * records opened links.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { startPhone } from '../../../testing/phone'
import { PersonalBanner } from './PersonalBanner'

/**
 * There is no textSize here, so the tests expect the usual sizes, 35 and 25.
 */
const componentData = {
  imgMobileLogin: 'https://fotos.example/ola.png',
  imgMobileLogout: 'https://fotos.example/entre.png',
  linkBannerLogin: 'hotsite/seu',
  linkBannerLogout: 'hotsite/cadastro',
  textRow2: 'tem novidade',
  textLight: 'texto claro',
}
const draw = (customer?: 'ana', component = componentData) => {
  const phone = startPhone({ customer })
  phone.draw(<PersonalBanner componentData={component} configs={{ brand: 'pilo' }} />)
  return phone
}

// Logging in as another customer must replace the first name, not add a second greeting.
test('greets whoever is logged in, and shows visitors their own face', async () => {
  const { shell } = draw('ana')
  expect(await screen.findByText('Ana,')).toHaveStyle({ fontSize: 35, color: 'white' })
  expect(screen.getByText('tem novidade')).toHaveStyle({ fontSize: 25 })
  act(() => shell.logout())
  expect(screen.queryByText('tem novidade')).toBeNull()
  act(() => shell.login('bruno'))
  expect(await screen.findByText('Bruno,')).toBeTruthy()
  expect(screen.queryByText('Ana,')).toBeNull()
})

test('a press on the greeting opens the customers’ link', async () => {
  const { shell } = draw('ana')
  fireEvent.press(await screen.findByText('tem novidade'))
  await waitFor(() => expect(shell.links).toEqual(['pilo://navigation/hotsite/seu']))
})

test('nothing shows without a picture', () => {
  draw('ana', { ...componentData, imgMobileLogin: '', imgMobileLogout: '' })
  expect(screen.toJSON()).toBeNull()
})

import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { PersonKey } from '../../../backends/people'
import { startPhone, world } from '../../../testing/phone'
import { NavigationRoot, Stack } from '../../core/navigation'
import { getConfig } from '../config/getConfig'
import { basketNavigation } from '../navigation/navigation'
import { queryCache, queryKeys } from '../session/queryCache'
import { BasketThemeProvider } from '../theme/BasketThemeProvider'
import { BasketScreen } from './BasketScreen'
import { EmptyBasketScreen } from './EmptyBasketScreen'
import { BasketSelectionScreen } from './selection/BasketSelectionScreen'

async function openBasket(customer: PersonKey) {
  const phone = startPhone({ customer })
  const api = {
    paymentBFF: `${world}/basket-session/pilo/api/v1/bff-checkout`,
    quelvo: `${world}/basket/quelvo`,
  }
  const config = {
    ...getConfig({ brand: 'pilo', env: 'production' }),
    api,
    enableBFF: true,
    maxQueryRetries: 0,
  }
  queryCache().setQueryData(queryKeys.config, config)
  const routes = {
    BASKET: { screen: BasketScreen },
    EMPTY_BASKET: { screen: EmptyBasketScreen },
    BASKET_SELECTION: { screen: BasketSelectionScreen },
  }
  const open = () =>
    phone.draw(
      <BasketThemeProvider brand="pilo">
        <NavigationRoot navigation={basketNavigation}>
          <Stack first="BASKET" routes={routes} />
        </NavigationRoot>
      </BasketThemeProvider>,
    )
  const steps = async () =>
    (await phone.requests()).flatMap(({ path, body }) =>
      path.includes('/session/') ? [(body as { type?: string }).type ?? path.split('/').at(-1)] : [],
    )
  return { ...phone, open, steps }
}

beforeEach(() => queryCache().clear())

test('a basket that cannot be opened is asked for again', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const { open, breakBackEnd } = await openBasket('heitor')
  await breakBackEnd({ match: '/session/create', status: 503, times: 1 })
  open()
  fireEvent.press(await screen.findByText('tentar novamente'))
  expect(await screen.findByText('Loja Augusta')).toBeOnTheScreen()
})

test('the choice among baskets opens at once, and closes again if the session refuses it', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const { open, breakBackEnd } = await openBasket('iara')
  await breakBackEnd({ match: '/session/action', status: 500, delay: 200 })
  open()
  fireEvent.press(await screen.findByText('Ver todas'))
  expect(await screen.findByText('Receba em casa')).toBeOnTheScreen()
  await waitFor(() => expect(screen.queryByText('Receba em casa')).toBeNull())
  expect(screen.getByText('Ver todas')).toBeOnTheScreen()
})

import { screen } from '@testing-library/react-native'
import { startPhone } from '../../../../testing/phone'
import type { BasketConfig } from '../../config/BasketConfig'
import { queryCache, queryKeys } from '../../session/queryCache'
import { BasketThemeProvider } from '../../theme/BasketThemeProvider'
import { BffDeliveryBlock } from './BffDeliveryBlock'

function draw(behaviour: string | undefined, payload?: object, config: BasketConfig = {}) {
  const phone = startPhone()
  queryCache().setQueryData(queryKeys.config, config)
  phone.draw(
    <BasketThemeProvider brand="pilo">
      <BffDeliveryBlock behaviour={behaviour} payload={payload} />
    </BasketThemeProvider>,
  )
}

const option = { freightOptionId: 'EXPRESS', businessDays: 3 }
const address = { address: 'Rua Augusta', number: '10', additionalInfo: 'apto 2' }

test.each<[behaviour: string | undefined, payload: object, texts: string[]]>([
  ['ADDRESS', { ...option, address }, ['Rua Augusta, 10 apto 2', 'Até 3 dias úteis']],
  ['ZIPCODE', { ...option, zipCode: '01310100' }, ['01310-100', 'Até 3 dias úteis']],
  ['ZIPCODE', { zipCode: '01310100' }, ['01310-100', 'quando?']],
  ['PICKUPINSTORESCHEDULED', option, ['Escolha a loja no pagamento']],
  ['LOCKERPRIME', option, ['Escolha o locker no pagamento']],
  ['VIRTUAL', {}, ['Produto Virtual']],
  ['HIDDEN', {}, ['Calcule o frete e prazo', 'CEP']],
  [undefined, {}, ['Calcule o frete e prazo', 'CEP']],
  ['ERROR', {}, ['ops... ocorreu algum erro :(', 'tentar novamente']],
])('a delivery of the kind %s shows its place and time', (behaviour, payload, texts) => {
  draw(behaviour, payload)
  for (const text of texts) expect(screen.getByText(text)).toBeTruthy()
})

test("the back end's wording of the delivery time replaces the app's own if that is enabled", () => {
  const payload = { ...option, text: 'receba amanhã' }
  draw('ZIPCODE', payload, { enableNewTextFreightMessage: true })
  expect(screen.getByText('Receba amanhã')).toBeTruthy()
  draw('ZIPCODE', option, { enableNewTextFreightMessage: true })
  expect(screen.getByText('Até 3 dias úteis')).toBeTruthy()
  draw('ZIPCODE', payload)
  expect(screen.getByText('Até 3 dias úteis')).toBeTruthy()
})

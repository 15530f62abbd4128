import { basketState } from '../../../testing/basketState'
import { shipFromStoreChoice } from './storeConflict'

test.each([
  ['in hours', false, 3, 'continuar com produto de entrega em até', '3 horas'],
  ['today', true, undefined, 'continuar com produto que você quer receber', 'hoje'],
  ['unknown', false, undefined, 'continuar com produto enviado pela loja', undefined],
])('what a store sends, its time being %s', (_case, enableShipFromStoreToday, hours, label, emphasis) => {
  const state = basketState({
    config: { enableShipFromStoreToday },
    options: hours ? [{ id: 'EXPRESS', eta: { hours } }] : undefined,
  })
  expect(shipFromStoreChoice(state)).toEqual({ label, emphasis })
})

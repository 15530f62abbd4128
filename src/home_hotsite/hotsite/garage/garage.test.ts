import { hotsitePage } from '../../../../testing/hotsitePage'
import type { VehicleFilter } from '../../../vertical_widgets'
import { clearGarageFilters, makeGarageRequest, seeCompatibility } from './garageActions'
import { vehicleFilter } from './vehicleFilter'

const measure = (value: string) => ({ id: 'dovrik[MEDIDA]', value })
const ask = (filter: ReturnType<typeof measure>) =>
  [`&filter=${JSON.stringify(filter)}`, [filter]] satisfies [string, VehicleFilter[]]

async function openTyres() {
  const page = hotsitePage('/categoria/automotivo/pneus')
  await page.load()
  await page.phone.settled()
  const option = page.screen.state.filters.find(({ id }) => id === 'dovrik[MEDIDA]')?.options?.[0]
  const ids = () => page.screen.state.productCells.map(({ prodId }) => prodId).sort()
  return { ...page, fitting: measure(option?.value ?? ''), count: option?.count, ids }
}

test('lists the products of a vehicle, and those of the page again', async () => {
  const { phone, screen, fitting, count, ids } = await openTyres()
  const all = ids()
  await makeGarageRequest(screen, ...ask(fitting))
  await phone.settled()
  expect(ids()).toHaveLength(count ?? 0)
  expect(vehicleFilter(screen.state)).toMatchObject({ filtered: true, hasItems: true, filters: [fitting] })
  expect(phone.shell.calls).toContainEqual(expect.objectContaining({ operation: 'sendEvent' }))
  await expect(seeCompatibility(screen, { measurements: [{ value: fitting.value }] })).resolves.toEqual({
    compatibility: true,
  })

  clearGarageFilters(screen)
  await phone.settled()
  expect(ids()).toEqual(all)
  expect(vehicleFilter(screen.state)).toMatchObject({ filtered: false, filters: [], fipeCode: undefined })
})

test.each([
  ['that has no products here', 'Nenhum produto', measure('999/99R99'), undefined],
  ['whose search fails', 'sem resposta', undefined, { match: 'limit=0', status: 500 }],
])('a vehicle %s is refused, and the listing comes back', async (_case, reason, filter, fault) => {
  const { phone, screen, fitting, ids } = await openTyres()
  const all = ids()
  if (fault) await phone.breakBackEnd(fault)
  await expect(makeGarageRequest(screen, ...ask(filter ?? fitting))).rejects.toThrow(reason)
  await phone.settled()
  expect(ids()).toEqual(all)
  expect(screen.state.loading).toBe(false)
})

test('a page that opens filtered by a vehicle knows only that one, and none once the filter is cleared', async () => {
  const { phone, screen } = await openTyres()
  const filters = [{ id: 'dovrik[CODIGOFIPE]', value: '001234-5', fixed: true }]
  screen.setState({ slugResult: { ...screen.state.slugResult, filters } })
  expect(vehicleFilter(screen.state)).toMatchObject({ filtered: true, fipeCode: '001234-5' })
  await expect(seeCompatibility(screen, { fipeCode: '009999-9' })).resolves.toEqual({ compatibility: null })

  clearGarageFilters(screen)
  await phone.settled()
  expect(vehicleFilter(screen.state)).toMatchObject({ filtered: false, fipeCode: undefined })
})

import { vehicles, type Vehicle } from './catalogue/vehicles'
import { findPerson, people, personOf } from './people'
import { backEnd, type BackEndContext } from './world'

const distinct = (values: string[]) => [...new Set(values)]
const byId = (id?: string) => vehicles.find(({ _id }) => _id === id)

const named = (maker: string, model: string, year: string) =>
  vehicles.find((one) => one.brandName === maker && one.model.startsWith(model) && one.yearValue === year)
/** Vehicles that customers saved earlier. The last one is a collector's car, for which the shop has hardly any data. */
const savedBefore = new Map([
  [people.ana.customerId, [vehicles[2], vehicles[60]]],
  [people.clara.customerId, [named('Jangada', 'Duna', '2021')]],
  [people.joana.customerId, [named('São Bento', 'Farol', '1970')]],
])

/** The ids of the vehicles that a customer saved. */
function garageOf({ req, var: { world } }: BackEndContext) {
  const id = req.param('customer') ?? ''
  return world.keep(`garage:${id}`, () => ({
    saved: (savedBefore.get(id) ?? []).flatMap((vehicle) => vehicle?._id ?? []),
    date: personOf(id)?.isRegular ? '2026-01-12T14:03:00.000Z' : undefined,
  }))
}

const garage = backEnd()
garage.use(async (context, next) => {
  const { customer } = context.req.param() as { customer?: string }
  if (findPerson(customer, context.req.query('token'))) return next()
  return context.json({ errorCode: 401, message: 'Não autorizado' }, 401)
})
garage
  .get('/', (context) => {
    const { saved, date } = garageOf(context)
    return context.json({ date, vehicles: saved.map((id) => ({ id })) })
  })
  .post('/vehicle', async (context) => {
    const id = new URLSearchParams(await context.req.text()).get('id') ?? ''
    if (!byId(id)) return context.json({ errorCode: 404, message: 'Veículo não encontrado' }, 404)
    const own = garageOf(context)
    own.saved = distinct([...own.saved, id])
    return context.json({ id }, 201)
  })
  .delete('/vehicle/:id', (context) => {
    const own = garageOf(context)
    own.saved = own.saved.filter((id) => id !== context.req.param('id'))
    return context.json({})
  })

/** The catalogue of vehicles, and the garages in which customers keep theirs. */
export const vehicleService = backEnd()
  .get('/manufacturer', (context) => context.json(distinct(vehicles.map(({ brandName }) => brandName))))
  .get('/manufacturer/:maker/year', (context) =>
    context.json(
      distinct(of(context.req.param()).map(({ yearValue }) => yearValue)).toSorted(
        (one, other) => Number(other) - Number(one),
      ),
    ),
  )
  .get('/manufacturer/:maker/year/:year/model', (context) =>
    context.json(distinct(of(context.req.param()).map(({ model }) => model))),
  )
  .get('/manufacturer/:maker/year/:year/model/:model', (context) =>
    found(context, of(context.req.param())[0]),
  )
  .get('/vehicle/:id', (context) => found(context, byId(context.req.param('id'))))
  .get('/run-query/garage/get-vehicles/1', (context) => {
    const result = (context.req.queries('id') ?? []).flatMap((id) => byId(id) ?? [])
    return context.json({ 'bramlin-vehicle': { result: result.length === 1 ? result[0] : result } })
  })
  .route('/customer/:customer/garage', garage)

const of = ({ maker, year, model }: { maker?: string; year?: string; model?: string }) =>
  vehicles.filter(
    (one) => one.brandName === maker && (!year || one.yearValue === year) && (!model || one.model === model),
  )

const found = (context: BackEndContext, vehicle?: Vehicle) =>
  vehicle ? context.json(vehicle) : context.json({ message: 'Veículo não encontrado' }, 404)

import { startPhone } from '../../../testing/phone'
import { productConfigurationOf } from '../config/productConfiguration'
import { formatVelkorData } from '../store/entities/velkor'
import { checkVelkor, validateMoreOffersParams } from './missingProduct'

const { endpoints, ...settings } = productConfigurationOf('pilo')
const velkor = 'http://back.ends/worlds/test/slugs/slug/url/produto/'
const configuration = { ...settings, endpoints: { ...endpoints, velkor } }

test('redirects a missing product to the page that the slug service names', async () => {
  const phone = startPhone()
  const breadcrumb = [{ url: '/categoria/tv' }, { url: '/' }]
  await phone.breakBackEnd({ match: 'produto/1', status: 200, body: { breadcrumb } })
  await phone.breakBackEnd({ match: 'produto/2', status: 200, body: {} })
  await phone.breakBackEnd({ match: 'produto/3', status: 500 })
  await expect(checkVelkor('1', configuration)).rejects.toMatchObject({
    message: 'Produto não encontrado: Redirecionando...',
    status: 301,
    redirectLocation: '/categoria/tv',
  })
  await expect(checkVelkor('2', configuration)).rejects.toMatchObject({ redirectLocation: '/' })
  await expect(checkVelkor('3', configuration)).rejects.toMatchObject({
    message: 'Erro no velkor: Redirecionando...',
    redirectLocation: '/',
  })
  expect(formatVelkorData({ breadcrumb }).breadcrumb).toEqual([{ url: '/' }, { url: '/categoria/tv' }])
})

test('the page of further offers needs a SKU', () => {
  expect(() => validateMoreOffersParams({ id: '1' }, { query: { codItemFusion: '7' } })).not.toThrow()
  expect(() => validateMoreOffersParams({ id: '1' }, {})).toThrow('Missing productSku')
})

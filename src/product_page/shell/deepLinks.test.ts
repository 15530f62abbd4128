import { startPhone } from '../../../testing/phone'
import { productConfigurationOf } from '../config/productConfiguration'
import { deepLinkToHome, deepLinkToProduct, openFirstChapter } from './deepLinks'

const configuration = productConfigurationOf('pilo')

test('opens the app’s pages', async () => {
  const { shell } = startPhone()
  await deepLinkToHome(configuration)
  await deepLinkToProduct(configuration, { id: 123 })
  await deepLinkToProduct(configuration, { title: 'Cama & Banho', id: 123, chave: undefined })
  await openFirstChapter('https://livros.example/1.pdf', 'pilo')
  expect(shell.links).toEqual([
    'pilo://home',
    'pilo://produto/123?id=123',
    'pilo://produto/123?id=123&title=Cama%20%26%20Banho',
    'pilo://navigation/https://livros.example/1.pdf',
  ])
})

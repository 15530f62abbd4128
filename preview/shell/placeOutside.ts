import { brandKeys, type BrandKey } from '../../src/core/brand'

export type PlaceOutside = { title: string; text: string; address: string }

/** Where a link leads outside the app's screens: to a page of the shell, to the browser, or to another brand's app. */
export function placeOutside(link: string, brand: BrandKey): PlaceOutside | undefined {
  const [scheme, address = ''] = link.split(/:\/\/(.*)/s)
  if (scheme === brand && address.startsWith('webview/'))
    return { title: 'Página da web', text: 'O app mostra aqui a página', address: address.slice(8) }
  if (scheme === brand && address === 'stores-map')
    return { title: 'Lojas próximas', text: 'O app mostra aqui o mapa das lojas', address: link }
  if (scheme === 'https' || scheme === 'http')
    return { title: 'Navegador', text: 'O celular abre no navegador a página', address: link }
  if (scheme !== brand && brandKeys.some((other) => other === scheme))
    return { title: 'Outro app', text: `Este link leva ao app ${scheme}`, address: link }
  return undefined
}

import { openDeeplink } from './openDeeplink'
import { leaveBreadcrumb } from './breadcrumb'

/** Opens a product's page; parameters are given as "name=value". */
export function openProductPage(
  brand: string,
  productId: string | number,
  parameters?: readonly string[] | null,
) {
  const link = `${brand}://produto/${productId}`
  leaveBreadcrumb('Deeplink to ProductPage', { productId })
  if (!parameters?.length) return openDeeplink(link)
  const query = parameters.map((parameter) => parameter.replace(/[&#]/g, encodeURIComponent)).join('&')
  return openDeeplink(`${link}${link.includes('?') ? '&' : '?'}${encodeLink(query)}`)
}

/** A link's text with blanks and letters beyond ASCII encoded; what is encoded already stays so. */
const encodeLink = (text: string) => encodeURI(text).replace(/%25(?=[0-9a-f]{2})/gi, '%')

export const isProductPageLink = (link: string | null | undefined) => Boolean(link?.includes('/produto/'))

/** The product id in a web link such as "https://site/produto/123/nome". */
export const getProductIdFromLink = (link: string | null | undefined) => link?.split(/[?#]/)[0]?.split('/')[4]

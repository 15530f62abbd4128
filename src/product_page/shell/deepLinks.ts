import type { Query } from '../../platform/address'
import { osName } from '../../platform/os'
import { openDeeplink } from '../../core/links'
import type { ProductConfiguration } from '../config/productConfiguration'
import { sortedQuery } from '../product/location'

type Brand = Pick<ProductConfiguration, 'brandNick'>

export const deepLinkToHome = ({ brandNick }: Brand) => openDeeplink(`${brandNick}://home`)
export const deepLinkToMyOrders = ({ brandNick }: Brand) => openDeeplink(`${brandNick}://orders`)
/** Opens the camera with which customers try on lipsticks. */
export const deepLinkToTesteBatom = ({ brandNick }: Brand) => openDeeplink(`${brandNick}://teste-batom`)

export const deepLinkToProduct = ({ brandNick }: Brand, params: Query & { id: string | number }) =>
  openDeeplink(`${brandNick}://produto/${params.id}?${sortedQuery(params)}`)

/** Opens a book's first chapter, which iOS shows in the shell's web view. */
export const openFirstChapter = (chapterUrl: string, brandNick: string) =>
  openDeeplink(`${brandNick}://${osName === 'ios' ? 'webview' : 'navigation'}/${chapterUrl}`)

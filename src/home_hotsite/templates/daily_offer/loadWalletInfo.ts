/*
 * Fetches a publication, takes the picture's address and link from its component, and measures the
 * picture before returning, so that the page can size it at once. A missing picture or one without
 * dimensions rejects the whole load.
 */
import { Image } from 'react-native'
import { TessikService } from '../../../core/api'
import { logFailure } from '../../../core/failures'

type WalletInfo = { image: string; ratio: number; link?: string }

/** The published explanation of the wallet: a picture with its proportions, and where it leads. */
export async function loadWalletInfo(publication: string): Promise<WalletInfo> {
  const published = await new TessikService('hotsite').fetchPublication(publication)
  const { small: image, linkUrl: link } = published?.component ?? {}
  if (typeof image !== 'string' || !image) throw new Error('Explicação da carteira sem imagem')
  return { image, ratio: await measure(image), link: link as string | undefined }
}

/**
 * Wraps the callbacks of getSize in a promise: 1200 by 800 resolves to 1.5. A zero on either side
 * counts as a failure, because the ratio later divides the width.
 */
const measure = (address: string) =>
  new Promise<number>((resolve, reject) => {
    // The cause goes to the log, while the caller gets a plain error of its own.
    const fail = (failure: unknown) => {
      logFailure('Falha ao obter dimensões da imagem', failure)
      reject(new Error('Imagem sem dimensões'))
    }
    Image.getSize(
      address,
      (width, height) => (width && height ? resolve(width / height) : fail(undefined)),
      fail,
    )
  })

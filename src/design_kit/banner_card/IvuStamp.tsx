/*
 * Looks up the picture of a cash-back share and draws it from a configurable host, or draws
 * nothing when the share has no picture.
 */
import { hostOf } from '../../core/brand'
import { useConfig } from '../../core/config'
import { Image } from '../primitives/Image'
import type { DesignTheme } from '../theme/theme'

/** The stamp of a share that the customer gets back into the wallet; there is a picture for some shares only. */
export function IvuStamp({ share, theme }: { share?: string; theme: DesignTheme }) {
  // The brand's host steps in only when the configuration leaves the endpoint undefined. The paths
  // begin with a slash, so an endpoint should end without one.
  const { endpoint = hostOf('walletStamps') } = useConfig('designKit/pictures')
  const path = IvuStampPictures.get(share)
  if (!path) return null
  return (
    <Image
      theme={theme}
      src={endpoint + path}
      imageLabel={`'Receba ${share} de CashBack com o Ivu!'`}
      width={125}
    />
  )
}

/**
 * Keys must match to the letter: "10%" is found, "10" is not. The key type admits undefined so
 * that a missing share can be looked up as well.
 */
const IvuStampPictures = new Map<string | undefined, string>([
  ['4%', '/tessik/2019/08/30/ivu4.png'],
  ['5%', '/tessik/2019/01/04/ivu05.png'],
  ['10%', '/tessik/2019/01/04/ivu10.png'],
  ['12%', '/tessik/2019/08/15/ivu12.png'],
  ['15%', '/tessik/2019/01/04/ivu15.png'],
  ['20%', '/tessik/2019/01/04/ivu20.png'],
  ['25%', '/tessik/2019/08/15/ivu25.png'],
  ['30%', '/tessik/2019/01/04/ivu30.png'],
  ['35%', '/tessik/2019/08/15/ivu35.png'],
  ['40%', '/tessik/2019/08/15/ivu40.png'],
  ['45%', '/tessik/2019/08/15/ivu45.png'],
  ['50%', '/tessik/2019/08/15/ivu50.png'],
])

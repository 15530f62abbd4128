import { ovraPicture } from '../../core/brand'
import { Image } from '../../design_kit'

/** One of the page's own pictures, by the name of its file. */
export const GaragePicture = ({ src, ...size }: GaragePictureProps) => (
  <Image src={ovraPicture(`/harrowfin/static/${src}`)} {...size} />
)
type GaragePictureProps = { src: string; width?: number; height: number }

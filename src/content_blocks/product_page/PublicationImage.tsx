/*
 * Draws a published picture, pressable if it has a link. The two blocks differ in the names of the
 * fields they read; both pass a source, a label and perhaps a press handler to PressedPicture,
 * which decides what is drawn.
 */
import { textsOf } from '../../content_engine'
import { Image, Touchable } from '../../design_kit'
import { labelOf } from '../media/pictures/labelOf'
import type { ProductPageBlock } from './onProductPage'

/** A picture as wide as its place, which may lead on. */
export function PublicationImage({ component, page }: ProductPageBlock) {
  const { small, extralarge, linkUrl } = textsOf(component, 'small', 'extralarge', 'linkUrl')
  // The handler exists only where there is a link, since PressedPicture takes its absence to mean
  // a plain picture. The page gets the whole component and finds the target itself.
  const open = linkUrl ? () => page.press(component) : undefined
  return <PressedPicture src={small || extralarge} onPress={open} label={labelOf(component)} />
}

/** The same as older publications name it. */
export function LegacyImage({ component, page }: ProductPageBlock) {
  const { image, url } = textsOf(component, 'image', 'url')
  const open = url ? () => page.press(component) : undefined
  return <PressedPicture src={image} onPress={open} label={labelOf(component)} />
}

function PressedPicture({ src, onPress, label }: PressedPictureProps) {
  if (!src) return null
  const picture = <Image src={src} imageLabel={label} />
  if (!onPress) return picture
  return (
    <Touchable onPress={onPress} accessibilityRole="link" accessibilityLabel={label}>
      {picture}
    </Touchable>
  )
}
type PressedPictureProps = { src?: string; onPress?: () => void; label?: string }

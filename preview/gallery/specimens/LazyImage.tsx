/*
 * Shows a picture that waits behind a placeholder; wrapper and child name the same source, so both
 * speak of one file.
 */
import { Image, LazyImage } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

export const specimens: Specimens = {
  'once it has come, under a veil': (
    <LazyImage src="/pictures/sofa/8a4b2f.svg" ratio="4:3" placeholder transition>
      <Image src="/pictures/sofa/8a4b2f.svg" height={160} />
    </LazyImage>
  ),
}

/*
 * Draws one picture in two frames of different proportions.
 */
import { AspectRatio, Image } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * Being absolute with no inset, the picture takes its size from the frame and can't push it out of
 * proportion.
 */
const filling = { position: 'absolute', inset: 0, height: '100%', backgroundColor: '#f6f7f8' } as const
const picture = <Image src="/pictures/tv/30343b.svg" imageLabel="TV" style={filling} />

export const specimens: Specimens = {
  '16:9': <AspectRatio ratio="16:9">{picture}</AspectRatio>,
  '3:1': <AspectRatio ratio="3:1">{picture}</AspectRatio>,
}

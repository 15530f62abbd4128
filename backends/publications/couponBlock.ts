import type { Drawings, Tint } from './drawings'

type Coupon = {
  coupon: string
  title: string
  text: string
  shapes: string[]
  /** The card's colour, such as "e60014". */
  colour: string
  tint?: Tint
  imageLink?: string
  infoText?: string
  infoLink?: string
}

/** A coupon that customers can apply to their cart, with a picture above it. */
export const couponBlock = (draw: Drawings, { title, text, shapes, colour, tint, ...coupon }: Coupon) => ({
  type: 'cross-cupom',
  title,
  isFirstLaunch: 'não',
  backgroundColor: `#${colour}`,
  infoTextColor: 'white',
  image: draw.banner(shapes, title, text, { tint, size: [1000, 250] }).big,
  imageMobile: draw.banner(shapes, title, text, { tint, size: [750, 280] }).big,
  ...coupon,
})

import { departments } from '../catalogue/departments'
import { banner } from './blocks'

const tints = { rose: 'b8326e', green: '1f7a4d', blue: '2b6f9e', brown: '8a5a2b' }
export type Tint = keyof typeof tints
type Look = { tint?: Tint; size?: [width: number, height: number] }

/** Draws the pictures for a page, in the brand's colour or in another one that suits the subject. */
export function drawings(brandColour: string, origin: string) {
  const colour = (tint?: Tint) => (tint ? tints[tint] : brandColour)

  /** Texts beside a few products, as the picture fields that all blocks share. */
  const ownBanner = (shapes: string[], title: string, text: string, { tint, size = [750, 320] }: Look = {}) =>
    banner(origin, colour(tint), shapes, title, text, size)
  /** The same as a block of its own. */
  const picture = (shapes: string[], title: string, text: string, look?: Look) => ({
    type: 'zemba-image',
    title: title.trim(),
    ...ownBanner(shapes, title, text, look),
  })
  const product = (shape: string, tint?: Tint) => `${origin}/pictures/${shape}/${colour(tint)}.svg`
  return {
    banner: ownBanner,
    picture,
    product,
    /** A picture without words. */
    scene: (shapes: string[], look: Look) => picture(shapes, ' ', ' ', look).big,
    /** A product without a background. */
    cutout: (shape: string, tint?: Tint) => `${origin}/pictures/cutout/${shape}/${colour(tint)}.svg`,
    /** A product as an icon, which the app colours. */
    icon: (shape: string) => `${origin}/pictures/icon/${shape}.svg`,
    /** Departments as small pictures with links. */
    tiles: (start: number, count: number) =>
      departments.slice(start, start + count).map(({ id, title, kinds: [kind] }) => ({
        type: 'zemba-image',
        title,
        alternateText: title,
        linkUrl: `categoria/${id}`,
        small: product(kind?.picture ?? 'bag'),
      })),
  }
}
export type Drawings = ReturnType<typeof drawings>

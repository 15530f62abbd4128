import { drawCutout, shade } from './drawPicture'

export type Banner = {
  title: string
  text: string
  colour: string
  shapes: string[]
  width: number
  height: number
  /** Without a background, for a page in the same colour. */
  isClear?: boolean
}

/** Stands in an address for a banner without products. */
export const noShapes = '-'

/**
 * A campaign's banner: its texts on the brand's colour, beside a few products or, in a tall one, above them. Without
 * products it is a plain background with texts.
 */
export function drawBanner(banner: Banner) {
  const { title, text, colour, shapes, width, height, isClear } = banner
  const { size, left, ground, light, letters, wordsAt, margin = 0.05 } = placesOf(banner)
  const products = shapes.map((shape, index) => {
    const x = left - index * size * 0.62
    const y = ground - size * (1.06 - index * 0.1)
    const picture = drawCutout(shape, shade(colour, index ? 0.5 : -0.2)).replace(
      '<svg ',
      `<svg x="${x}" y="${y}" `,
    )
    return picture
      .replace('width="600" height="600"', `width="${size}" height="${size}"`)
      .replaceAll(/(id="|url\(#)/g, `$1p${index}-`)
  })
  const circle = (part: number, opacity: number) =>
    products.length
      ? `<circle cx="${light.x}" cy="${light.y}" r="${light.radius * part}" fill="#fff" fill-opacity="${opacity}"/>`
      : ''
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"${isPoster(banner) ? ' preserveAspectRatio="xMidYMid slice"' : ''}>
<defs><linearGradient id="ground" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${colour}"/><stop offset="1" stop-color="${shade(colour, -0.35)}"/></linearGradient></defs>
${isClear ? '' : `<rect width="${width}" height="${height}" fill="url(#ground)"/>${circle(1.35, 0.16)}`}
${circle(1, 0.82)}
${products.reverse().join('\n')}
<g font-family="Roboto, Helvetica, Arial, sans-serif" fill="#fff"><text x="${width * margin}" y="${wordsAt}" font-size="${letters}" font-weight="800">${escape(title)}</text>
<text x="${width * margin}" y="${wordsAt + letters * 0.85}" font-size="${letters * 0.5}">${escape(text)}</text></g></svg>`
}

/** A banner that fills a phone's screen is cropped to its proportions. */
const isPoster = ({ width, height }: Pick<Banner, 'width' | 'height'>) => height > width * 1.6

/** The positions and sizes of a banner's products, light and texts. */
function placesOf({ title, width, height }: Banner) {
  const lettersIn = (room: number) => room / Math.max(8, title.length) / 0.56
  const onTheRight = (size: number) => width - size * 0.95 - height * 0.06
  if (isPoster({ width, height })) {
    const size = width * 0.7
    const ground = height * 0.78
    return {
      size,
      left: (width - size) / 2,
      ground,
      light: { x: width / 2, y: ground - size * 0.54, radius: size * 0.6 },
      letters: lettersIn(width * 0.76),
      margin: 0.12,
      // Leaves room above for the name of the story's author.
      wordsAt: height * 0.23,
    }
  }
  if (height < width * 0.6) {
    const size = Math.min(height * 0.74, width * 0.36)
    return {
      size,
      left: onTheRight(size),
      ground: height,
      light: { x: width * 0.84, y: height * 0.52, radius: height * 0.46 },
      letters: Math.min(height * 0.17, lettersIn(width * 0.52)),
      wordsAt: height * 0.46,
    }
  }
  const size = Math.min(height * 0.62, width * 0.52)
  return {
    size,
    left: onTheRight(size),
    // Keeps the products above the page indicator of a slideshow.
    ground: height * 0.93,
    light: { x: width * 0.62, y: height * 0.62, radius: size * 0.56 },
    letters: Math.min(height * 0.13, lettersIn(width * 0.86)),
    wordsAt: height * 0.16,
  }
}

const escape = (text: string) => text.replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`)

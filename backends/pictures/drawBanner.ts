import { drawPicture, shade } from './drawPicture'

export type Banner = {
  title: string
  text: string
  colour: string
  shapes: string[]
  width: number
  height: number
}

/** A campaign's banner: its words on the brand's colour beside a few products. */
export function drawBanner({ title, text, colour, shapes, width, height }: Banner) {
  const size = Math.min(height * 0.74, width * 0.36)
  const letters = Math.min(height * 0.17, (width * 0.52) / Math.max(8, title.length) / 0.56)
  const products = shapes.map((shape, index) => {
    const x = width - size * (0.95 + index * 0.62) - height * 0.06
    const y = height - size * (1.06 - index * 0.1)
    const picture = drawPicture(shape, shade(colour, index ? 0.5 : -0.2)).replace(
      '<svg ',
      `<svg x="${x}" y="${y}" `,
    )
    return picture
      .replace('width="600" height="600"', `width="${size}" height="${size}"`)
      .replace('<rect width="200" height="200" fill="#fff"/>', '')
      .replaceAll(/(id="|url\(#)/g, `$1p${index}-`)
  })
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
<defs><linearGradient id="ground" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="${colour}"/><stop offset="1" stop-color="${shade(colour, -0.35)}"/></linearGradient></defs>
<rect width="${width}" height="${height}" fill="url(#ground)"/>
<circle cx="${width * 0.84}" cy="${height * 0.52}" r="${height * 0.62}" fill="#fff" fill-opacity=".16"/>
<circle cx="${width * 0.84}" cy="${height * 0.52}" r="${height * 0.46}" fill="#fff" fill-opacity=".82"/>
${products.reverse().join('\n')}
<g font-family="Roboto, Helvetica, Arial, sans-serif" fill="#fff"><text x="${width * 0.05}" y="${height * 0.46}" font-size="${letters}" font-weight="800">${escape(title)}</text>
<text x="${width * 0.05}" y="${height * 0.46 + letters * 1.05}" font-size="${letters * 0.5}">${escape(text)}</text></g></svg>`
}

const escape = (text: string) => text.replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`)

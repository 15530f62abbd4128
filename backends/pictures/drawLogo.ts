/** The names on the logos of the brands, and of a maker that a page is about. */
export const brandLogos: Partial<Record<string, string>> = {
  ovra: 'Ovrana',
  teka: 'Tekamar',
  pilo: 'Pilostra',
  vrun: 'Vrunela',
  pratika: 'Pratika',
}
const inks = ['#0b6e4f', '#b3261e', '#1d4e89', '#7a3e9d', '#a35a00', '#33475b']

/** A seller's logo: its name, word by word, below a sign of its own colour. */
export function drawLogo(name: string) {
  const ink = inks[[...name].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % inks.length]
  const words = name.split(' ')
  const lines = words.map(
    (word, line) => `<text x="80" y="${112 + 22 * line - 8 * words.length}">${word}</text>`,
  )
  return `<svg xmlns="http://www.w3.org/2000/svg" width="160" height="160" viewBox="0 0 160 160"><path d="M0 0h160v160H0z" fill="#fff"/><path d="M52 66V46l8-18h40l8 18v20z" fill="none" stroke="${ink}" stroke-width="7" stroke-linejoin="round"/><path d="M52 46h56M70 66V54h20v12" fill="none" stroke="${ink}" stroke-width="6"/><g fill="${ink}" font-family="Roboto,Arial,sans-serif" font-size="21" font-weight="700" text-anchor="middle">${lines.join('')}</g></svg>`
}

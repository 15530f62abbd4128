import { page } from './blocks'

const steps = [
  ['Compre', 'um produto com cashback'],
  ['Receba', 'o valor na carteira em até 30 dias'],
  ['Use', 'como quiser na próxima compra'],
]

/** Explains the wallet, as one picture. */
const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="900" font-family="Roboto, Helvetica, Arial, sans-serif">
<rect width="720" height="900" fill="#fff"/><rect width="720" height="250" fill="#e5007d"/>
<g fill="#fff"><text x="48" y="120" font-size="54" font-weight="800">Dinheiro de volta</text><text x="48" y="180" font-size="34">na sua carteira ivu</text></g>
${steps
  .map(
    ([title, text], index) => `<g transform="translate(48 ${330 + index * 160})">
<circle cx="44" cy="44" r="44" fill="#fce5f2"/><text x="44" y="59" font-size="42" font-weight="800" fill="#e5007d" text-anchor="middle">${index + 1}</text>
<text x="120" y="36" font-size="36" font-weight="700" fill="#333">${title}</text><text x="120" y="80" font-size="29" fill="#666">${text}</text></g>`,
  )
  .join('')}
<rect x="48" y="800" width="624" height="68" rx="8" fill="#e5007d"/><text x="360" y="844" font-size="30" font-weight="700" fill="#fff" text-anchor="middle">Conhecer a carteira</text></svg>`

export const walletHelp = page('modal-ivu', {
  produto: {
    type: 'zemba-banner',
    linkUrl: 'https://carteira.example/',
    small: `data:image/svg+xml,${encodeURIComponent(picture)}`,
  },
}).produto

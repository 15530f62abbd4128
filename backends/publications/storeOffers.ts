import { page } from './blocks'
import type { Drawings } from './drawings'

/** The picture above the stores' offers. The app expects it inside a row inside the component. */
export const storeOffersBanner = (draw: Drawings) =>
  page('kelm', {
    contenttop1: {
      type: 'zemba-banner',
      children: [
        {
          children: [
            {
              ...draw.picture(['bag', 'coffee'], 'Desconto na loja', 'ative aqui e retire no caixa', {
                size: [750, 280],
              }),
              linkUrl: 'hotsite/regras-cupom-kelm',
            },
          ],
        },
      ],
    },
  }).contenttop1

/** The steps in one line, in the colour of the banner above them. */
const stepsInLine = (
  colour: string,
) => `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="110" font-family="Roboto, Helvetica, Arial, sans-serif">
<rect width="720" height="110" fill="${colour}"/>
${['ative no app', 'vá à loja', 'informe o CPF']
  .map(
    (
      text,
      index,
    ) => `<g transform="translate(${[28, 270, 470][index]} 55)"><circle cx="20" r="20" fill="#fff"/>
<text x="20" y="9" font-size="26" font-weight="800" fill="${colour}" text-anchor="middle">${index + 1}</text><text x="50" y="9" font-size="27" fill="#fff">${text}</text></g>`,
  )
  .join('')}</svg>`

/** Explains the offers, below the banner. On the home it links to all of them, and there to their rules. */
export function storeOffersHelp(screen: string) {
  const isHome = screen === 'home'
  return page('kelm-offer', {
    [screen]: {
      type: 'zemba-banner',
      children: [
        {
          type: 'zemba-image',
          title: 'Como funcionam os descontos nas lojas',
          linkUrl: isHome ? 'ovra://kelm' : 'ovra://navigation/hotsite/regras-cupom-kelm',
          big: `data:image/svg+xml,${encodeURIComponent(stepsInLine(isHome ? '#5a8d20' : '#a81414'))}`,
          meta: { big: { width: 720, height: 110 } },
        },
      ],
    },
  })[screen]
}

const steps = [
  ['phone', 'Ative no app', 'Escolha a oferta e toque em “ativar desconto”.'],
  ['bag', 'Vá a uma loja Kelm', 'O desconto vale em todas as lojas físicas, enquanto durar o estoque.'],
  ['card', 'Informe o seu CPF', 'No caixa, o desconto entra na hora. Não precisa imprimir nada.'],
] as const

/** The tutorial for customers who see the offers for the first time. */
export const storeOffersTutorial = (draw: Drawings) =>
  page('kelm', {
    onboarding: {
      type: 'kelm-onboarding',
      children: steps.map(([shape, page_title, page_description]) => ({
        title: page_title,
        page_title,
        page_description,
        page_image: draw.product(shape),
      })),
    },
  })

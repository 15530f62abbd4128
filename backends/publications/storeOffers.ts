import { page } from './blocks'
import type { Drawings } from './drawings'

/** The picture above the offers of the stores. Its component holds a row, which holds the picture. */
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

/** Explains the offers below the banner: on the home it leads to all of them, among them to their rules. */
export function storeOffersHelp(draw: Drawings, screen: string) {
  const isHome = screen === 'home'
  return page('kelm-offer', {
    [screen]: {
      type: 'zemba-banner',
      children: [
        {
          ...draw.picture([], 'Ative, vá à loja e economize', 'é só informar o seu CPF no caixa', {
            tint: isHome ? 'green' : undefined,
            size: [720, 200],
          }),
          linkUrl: isHome ? 'ovra://kelm' : 'ovra://navigation/hotsite/regras-cupom-kelm',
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

/** What those read who see the offers for the first time. */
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

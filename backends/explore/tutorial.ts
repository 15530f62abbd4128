/**
 * Builds the tutorial from rows of title, description and picture, in the order in which the pages
 * follow each other. A picture is the middle of an address: 'phone/2f6fd0' becomes
 * `/pictures/cutout/phone/2f6fd0.svg` after the origin.
 */
const pages = [
  [
    'Deslize e descubra',
    'Arraste para a direita o que você curtiu e para a esquerda o que não tem a ver com você.',
    'phone/2f6fd0',
  ],
  [
    'Quanto mais você usa, melhor fica',
    'Cada escolha ajuda a mostrar produtos que combinam com o seu perfil.',
    'headphone/a88bd6',
  ],
  ['Guarde para depois', 'Tudo o que você curtir fica salvo nos seus favoritos.', 'bag/d13b3b'],
] as const

/** The feed's tutorial for new customers. */
export const tutorial = (origin: string) => ({
  title_image: `${origin}/pictures/cutout/bag/d13b3b.svg`,
  title_name: 'Descubra produtos feitos para você',
  children: pages.map(([title, description, picture]) => ({
    title,
    title_name: title,
    description,
    background_image: `${origin}/pictures/cutout/${picture}.svg`,
  })),
})

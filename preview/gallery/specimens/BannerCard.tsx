/*
 * Shows the card with a buy button, with a percentage added, in its horizontal form, and with just
 * a picture and a title.
 */
import { BannerCard } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

/**
 * Spread into three of the specimens, so a change here shows in all of them.
 */
const phone = {
  image: '/pictures/phone/2f6fd0.svg',
  imageLabel: 'Smartphone azul',
  mainTitle: 'Smartphone 128 GB com câmera tripla',
  topInfo: 'Só hoje, para quem paga à vista',
  highlightedInfo: 'R$ 1.299,90',
  bottomInfo: 'ou 12x de R$ 120,82 sem juros',
}

/**
 * The last specimen leaves these shared texts out, to show the card without its optional lines.
 */
export const specimens: Specimens = {
  'with a buy button': <BannerCard {...phone} buyButton="Comprar" url="pilo://product/1" />,
  'with money back': <BannerCard {...phone} buyButton="Comprar" ivu="12%" />,
  horizontal: <BannerCard {...phone} variant="horizontal" ivu="5%" />,
  'title alone': <BannerCard image="/pictures/sofa/8a4b2f.svg" mainTitle="Sala nova" />,
}

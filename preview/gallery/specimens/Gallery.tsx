/*
 * Sets up the gallery's examples of the slideshow, the banner with a carousel and the image card.
 * One list of published blocks feeds the first four slideshows, and slices of it decide which kind
 * of block leads. The two department examples build their own single block, so that only the
 * picture differs between them. Everything is built as the module loads, except the carousel's
 * cells, which come from a hook and so need a component around them.
 */
import { BannerWithCarousel, Gallery, ImageCard } from '../../../src/content_blocks'
import { useProductCells } from '../../../src/content_engine'
import type { Specimens } from '../specimen'

const publication = { name: 'Vitrine', component: { type: 'zemba-slideshow' } }
const banner = '/pictures/banner/750x540'
/**
 * The order matters, because the examples below cut this list by position. A block put in or moved
 * here changes which kind comes first in them.
 */
const children = [
  { type: 'zemba-image', small: `${banner}/c8312b/tv/Semana da TV/até 35% off.svg`, linkUrl: '/tvs' },
  { type: 'zemba-product', productId: '1292000' },
  {
    type: 'zemba-product-banner',
    productId: '1292001',
    backgroundImage: `${banner}/333a48/sofa/ / .svg`,
    tagText: 'só hoje',
  },
  {
    type: 'banner-card',
    mainTitle: 'Celulares',
    topInfo: 'em até 12x sem juros',
    highlightedInfo: 'a partir de R$ 599',
    image: '/pictures/phone/2f6fd0.svg',
    variant: 'horizontal',
    ivu: 'Sem selo',
    url: '/categoria/celulares',
  },
]

/**
 * Swaps the height in the banner path, so 750x540 becomes 750x190 and the picture is much flatter.
 * It depends on 540 occurring in that path.
 */
const wide = `${banner.replace('540', '190')}/c8312b/tv/Semana da TV/até 35% off.svg`
const tall = (image: string) => ({
  type: 'banner-card',
  mainTitle: 'Semana da TV',
  topInfo: 'em até 12x sem juros',
  highlightedInfo: 'a partir de R$ 1.299',
  bottomInfo: 'só até domingo',
  buyButton: 'ver ofertas',
  image,
  url: '/tvs',
})

/**
 * With four blocks, slice(1, 2) leaves the product alone, slice(2) the product banner and the
 * department, and slice(3) the department alone.
 */
export const specimens: Specimens = {
  'picture, product, product banner, department': <Gallery hotsite={publication} content={children} />,
  'a product first': <Gallery hotsite={publication} content={children.slice(1, 2)} />,
  'a product banner first': <Gallery hotsite={publication} content={children.slice(2)} />,
  'a department first': <Gallery hotsite={publication} content={children.slice(3)} />,
  'a department with room for its button': <Gallery hotsite={publication} content={[tall(wide)]} />,
  'a department without': <Gallery hotsite={publication} content={[tall('/pictures/tv/222222.svg')]} />,
  'panel with a carousel': <Offers />,
  'image card': (
    <ImageCard
      style={{ width: 220, margin: 12 }}
      componentData={{
        productId: '1292002',
        image: '/pictures/banner/300x400/c8312b/tv/ / .svg',
        linkUrl: 'pilo://produto/1292002',
        footerTitle: 'ver mais TVs',
        footerColor: 'white',
        footerBackgroundColor: '#a81414',
        footerLinkUrl: 'pilo://navigation/tvs',
      }}
    />
  ),
}

function Offers() {
  // The hook can only run while a component renders, which is why this example isn't written
  // inline like the others.
  const { cells } = useProductCells(['1292000', '1292001', '1292002'])
  return (
    <BannerWithCarousel
      productCells={cells}
      headerImageURL="/pictures/banner/750x190/0433ff/tv/Oferta Wow/só até meia-noite.svg"
      backgroundColor="#0433ff"
    />
  )
}

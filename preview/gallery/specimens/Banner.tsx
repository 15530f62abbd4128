/*
 * Shows the banner with the two kinds of data that it takes, a hotsite's publication or a
 * flexTessikModel, each beside an item that holds the picture. The small functions build that
 * data, so a specimen spells out only what is special to it.
 */
import { Banner } from '../../../src/content_blocks'
import type { Specimens } from '../specimen'

/**
 * Title and text are each one segment of the path, so they are encoded: 'Até 40% off' becomes
 * At%C3%A9%2040%25%20off. Left as it is, its percent sign would make the address malformed.
 */
const picture = (size: string, colour: string, shapes: string, title: string, text: string) =>
  `/pictures/banner/${size}/${colour}/${shapes}/${encodeURIComponent(title)}/${encodeURIComponent(text)}.svg`
const sofa = picture('750x320', '6e00d6', 'sofa', 'Casa Nova', 'Até 40% off')
/**
 * The argument holds fields of the component, not the list of children itself, so a caller passes
 * { children: [...] }.
 */
const publication = (children = {}) => ({
  name: 'Casa nova',
  component: { type: 'zemba-image', ...children },
})
/**
 * The pins share one link and differ in their id, product and position.
 */
const pin = (_id: string, pid: string, left: number, bottom: number) => ({
  _id,
  type: 'floating-offer',
  pid,
  left,
  bottom,
  link: '/categoria/tv-e-home-theater',
})
/**
 * Called with nothing, it gives a model whose three parts are present but empty.
 */
const model = (component = {}) => ({ content: {}, tessikInfo: {}, component })

export const specimens: Specimens = {
  'published, leads to a page': (
    <Banner hotsite={publication()} item={{ small: sofa, linkUrl: '/hotsite/casa-nova' }} />
  ),
  'with product pins': (
    <Banner
      hotsite={publication({ children: [pin('a', '1292000', 20, 40), pin('b', '1292001', 95, 0)] })}
      item={{ small: sofa }}
    />
  ),
  'of a video, on the home page': (
    <Banner
      flexTessikModel={model({ videoId: 'abc123', children: [{ tag: 'tv' }] })}
      item={{ image: picture('750x420', '222222', 'tv', 'Ofertas da TV', 'Ao vivo às 20h') }}
    />
  ),
  'composed of a store’s discount': (
    <Banner
      flexTessikModel={model()}
      item={{
        image: '/pictures/banner/1120x300/e83a34/phone/Oferta/loja.svg',
        link: '/ofertas-na-loja',
        kelmBanner: {
          image: '/pictures/phone/2f6fd0.svg',
          title: 'Smartphone Orvik Nova 12',
          subtitle: 'na loja mais perto de você',
          discount: '25%',
        },
      }}
    />
  ),
}

/*
 * Shows the blocks made of pictures: rows, a lone and a shareable picture, banners with text, an
 * advertisement and a countdown, and buttons in given colours. The rows share one list of
 * departments, so that only their settings differ. Most blocks take their content as
 * componentData, but the media banner takes component and the lone picture finds it inside
 * publicationData.
 */
import {
  Carousel,
  ContentButton,
  ZembaBannerTimer,
  ZembaMediaBanner,
  ZembaQarvAdsMediaDisplay,
} from '../../../src/content_blocks'
import { ImageShare } from '../../../src/content_blocks/media/ImageShare'
import { ZembaImage } from '../../../src/content_blocks/media/ZembaImage'
import type { Specimens } from '../specimen'

const press = () => undefined
const publication = { name: 'Ofertas' }
/**
 * Turns each pair into a block whose title is also its id and its link, so the titles must differ
 * from one another.
 */
const departments = [
  ['Celulares', 'phone/2f6fd0'],
  ['TV e Vídeo', 'tv/222222'],
  ['Eletrodomésticos', 'fridge/c9ccd1'],
  ['Casa e Decoração', 'sofa/8a4b2f'],
  ['Livros', 'book/c8312b'],
  ['Esporte', 'bike/2a8c4a'],
].map(([title, picture]) => ({ _id: title, title, small: `/pictures/${picture}.svg`, linkUrl: `/${title}` }))

/**
 * Serves both the lone picture and the one to share, so the two can be compared with the same
 * content. The spaces in the picture's path are already encoded here, unlike in the countdown's
 * banner.
 */
const shared = {
  title: 'Semana da Casa',
  small: '/pictures/banner/750x200/1f7a4d/sofa+lamp/Semana%20da%20Casa/conte%20para%20todos.svg',
  imageOptions: 'borda arredondada',
  linkUrl: 'hotsite/semana-da-casa',
  shareLink: 'https://lojas.example/hotsite/semana-da-casa',
}

/**
 * The settings are words and numbers in strings, as in showTitles and itemsToShowMobile. The
 * countdown is put together from two children, the picture and the timer; its final date is fixed,
 * so the time left shrinks from one visit to the next. The raised row, the lone picture, the
 * shareable one and the countdown get no press handler, while the others that can be pressed get
 * one that does nothing.
 */
export const specimens: Specimens = {
  'picture row, with titles': (
    <Carousel componentData={{ children: departments, showTitles: 'sim' }} onPress={press} />
  ),
  'picture row, five and a half at once': (
    <Carousel
      componentData={{
        children: departments,
        showTitles: 'sim',
        itemsToShowMobile: '4.5',
        whiteBackground: 'não',
      }}
      onPress={press}
    />
  ),
  'raised pictures': <Carousel componentData={{ children: departments }} viewType="card-carousel" />,
  'lone picture': <ZembaImage publicationData={{ component: shared }} />,
  'picture to share': <ImageShare componentData={shared} />,
  'media banner': (
    <ZembaMediaBanner
      component={{
        productImage: '/pictures/coffee/c8312b.svg',
        bannerTitle: 'Café de cafeteria',
        bannerDescription: 'Cafeteiras de cápsula com até 30% de desconto e frete grátis.',
        buttonText: 'ver cafeteiras',
        bgColor: '#f6efe8',
      }}
      onPress={press}
    />
  ),
  'sponsored banner': (
    <ZembaQarvAdsMediaDisplay
      componentData={{ title: 'home-topo', ratio: '3.1' }}
      screenName="hotsite"
      publicationData={publication}
    />
  ),
  'banner with a countdown': (
    <ZembaBannerTimer
      publicationData={publication}
      componentData={{
        children: [
          {
            type: 'zemba-image',
            small: '/pictures/banner/750x320/c8312b/tv/Só hoje/TVs com frete grátis.svg',
            linkUrl: '/ofertas',
          },
          { type: 'circular-timer', finalDate: '31/12/2030 23:59:59' },
        ],
      }}
    />
  ),
  'buttons in their own colours': (
    <>
      <ContentButton title="quero receber ofertas" onPress={press} backgroundColor="#2a8c4a" shadow />
      <ContentButton title="agora não" onPress={press} style={{ marginTop: 8 }} />
    </>
  ),
}

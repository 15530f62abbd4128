import { publishedType, textsOf } from '../../../content_engine'
import { extraParams } from '../../../core/links'
import { faded, spacing } from '../../home/frames'
import { onLight } from '../../parts/onLight'
import { BannerLiveProduct } from './BannerLiveProduct'
import { ZembaProgrammingGuide } from './ZembaProgrammingGuide'

export const programmingGuide = publishedType({
  read: ({ children }) => children ?? [],
  looks: {
    page: (days, page) => onLight(page, <ZembaProgrammingGuide>{days}</ZembaProgrammingGuide>),
  },
  home: {
    load: ({ children }) => children ?? [],
    look: (days) => <ZembaProgrammingGuide>{days}</ZembaProgrammingGuide>,
  },
})

export const liveProduct = publishedType({
  home: {
    load: (component) => ({
      ...textsOf(component, 'sitePage', 'videoId'),
      extraParams: extraParams(component),
    }),
    look: (data, { configs, model }) =>
      faded(<BannerLiveProduct style={spacing} data={data} configs={configs} item={model} />),
  },
})

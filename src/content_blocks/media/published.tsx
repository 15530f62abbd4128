import { publishedType, textsOf } from '../../content_engine'
import { AuthorBanner } from '../product_page/AuthorBanner'
import { ZembaMediaBanner } from './ZembaMediaBanner'

export const mediaBanner = publishedType({
  looks: {
    page: (component, { press }) => <ZembaMediaBanner component={component} onPress={press} />,
    product: (component) => <AuthorBanner {...textsOf(component, 'productImage', 'bannerDescription')} />,
  },
})

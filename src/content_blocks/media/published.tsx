import { publishedType } from '../../content_engine'
import { AuthorBanner } from '../product_page/AuthorBanner'
import { onProductPage } from '../product_page/onProductPage'
import { ZembaMediaBanner } from './ZembaMediaBanner'

export const mediaBanner = publishedType({
  looks: {
    page: (component, { press }) => <ZembaMediaBanner component={component} onPress={press} />,
    product: onProductPage(AuthorBanner),
  },
})

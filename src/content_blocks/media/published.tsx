import { publishedType } from '../../content_engine'
import { ZembaMediaBanner } from './ZembaMediaBanner'

export const mediaBanner = publishedType({
  looks: { page: (component, { press }) => <ZembaMediaBanner component={component} onPress={press} /> },
})

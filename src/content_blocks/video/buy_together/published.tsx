import { publishedType, textsOf } from '../../../content_engine'
import { onLight } from '../../parts/onLight'
import { ZembaVideoBuyTogetherContainer } from './ZembaVideoBuyTogetherContainer'

export const buyTogether = publishedType({
  read: (component) => ({
    ...textsOf(component, 'showcaseTitle', 'videoUrl', 'videoDescription', 'descriptionUrl'),
    ...textsOf(component, 'descriptionLinkTitle', 'productListTitle'),
    children: component.children,
  }),
  looks: {
    page: (fields, page) =>
      onLight(
        page,
        <ZembaVideoBuyTogetherContainer {...fields} sellerId={page.sellerId} configs={page.configs} />,
      ),
  },
})

import { blockProps, publishedType, textsOf } from '../../content_engine'
import { ExpandableCard } from '../layout/ExpandableCard'
import { onProductPage } from '../product_page/onProductPage'
import { IframeBlock, RichTextBlock } from '../product_page/PublicationTexts'
import { IFrameUrl } from './IFrameUrl'
import { SellerHeader } from './seller/SellerHeader'
import { ZembaRichText } from './ZembaRichText'

export const richText = publishedType({
  look: (_component, page) => <ZembaRichText {...blockProps(page)} />,
  looks: {
    grid: (_component, page) => <ZembaRichText {...blockProps(page)} isZembaNavigation />,
    product: onProductPage(() => RichTextBlock),
  },
})

export const question = publishedType({
  read: (component) => textsOf(component),
  looks: { grid: ({ faqTitle, faqText }) => <ExpandableCard title={faqTitle} text={faqText} /> },
})

export const webPage = publishedType({
  read: (component) => textsOf(component, 'url', 'frameHeight'),
  looks: { page: (frame) => <IFrameUrl {...frame} />, product: onProductPage(() => IframeBlock) },
})

export const brandInfo = publishedType({
  read: (component) => textsOf(component),
  looks: {
    page: ({ altLogo, logoBrand, bgImgBrand, descriptionBrand = '' }, { configs }) => (
      <SellerHeader
        brand={configs?.brand}
        name={altLogo}
        logo={logoBrand}
        banner={bgImgBrand}
        description={descriptionBrand}
      />
    ),
  },
})

import { Children, type ReactNode } from 'react'
import { BlockBoundary } from '../../core/failures'
import { Card, View, Wrapper } from '../../design_kit'
import { BuyBox } from '../buybox/BuyBox'
import { SellerDisclaimer } from '../buybox/SellerDisclaimer'
import { FreightCalculator } from '../freight/FreightCalculator'
import { ImageGallery } from '../gallery/ImageGallery'
import { AutomotiveSection } from '../vehicles/AutomotiveSection'
import { DescriptionLinks } from '../description/DescriptionLinks'
import { ProductDimensions } from '../description/ProductDimensions'
import { ProductSuggestions } from '../shelves/ProductSuggestions'
import { ReportLink } from '../report/ReportLink'
import { QuestionsSection } from '../questions/QuestionsSection'
import { ReviewsSection } from '../reviews/ReviewsSection'
import { RecommendationShelf } from '../shelves/RecommendationShelf'
import { AutomotiveCompatibilityAnchor } from '../vehicles/AutomotiveCompatibilityAnchor'
import { TitleSection } from '../title/TitleSection'
import { VariationSelector } from '../variations/VariationSelector'
import { usePageState } from '../store/usePageState'

/** The sections of a product's page, from top to bottom. Each takes the product's id and reads the rest itself. */
export function ProductBody({ productId }: ProductBodyProps) {
  return (
    <Sections>
      <AutomotiveSection productId={productId} />
      <Card>
        <Bounded>
          <ImageGallery productId={productId} />
          <TitleSection productId={productId} />
          <AutomotiveCompatibilityAnchor productId={productId} />
          <ProductDimensions productId={productId} />
          <VariationSelector productId={productId} />
          <BuyBox productId={productId} />
        </Bounded>
      </Card>
      <SellerDisclaimer productId={productId} />
      <FreightCalculator productId={productId} />
      <DescriptionLinks productId={productId} />
      <ReportLink productId={productId} />
      <ReviewsSection productId={productId} />
      <QuestionsSection productId={productId} />
      <RecommendationShelf productId={productId} placement="item_page.app1" />
      <RecommendationShelf productId={productId} placement="product.1" />
      <RecommendationShelf productId={productId} placement="item_page.app2" />
      <RecommendationShelf productId={productId} placement="item_page.app3" />
      <ProductSuggestions productId={productId} />
    </Sections>
  )
}
type ProductBodyProps = { productId: string }

/** Wraps each section in a box of its own, because a card fills the height of its parent. */
const Sections = ({ children }: { children: ReactNode }) => (
  <Wrapper>
    {Children.map(children, (section) => (
      <View>
        <Bounded>{section}</Bounded>
      </View>
    ))}
  </Wrapper>
)

/** Leaves out a section that crashes, until new data from back ends gives it another try. */
function Bounded({ children }: { children: ReactNode }) {
  const entities = usePageState((state) => state.entities)
  return Children.map(children, (section) => (
    <BlockBoundary name="ProductPage" of={entities}>
      {section}
    </BlockBoundary>
  ))
}

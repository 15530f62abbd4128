import { Card, Wrapper } from '../../design_kit'
import { BuyBox } from './buybox/BuyBox'
import { SellerDisclaimer } from './buybox/disclaimer/SellerDisclaimer'
import { ImageGallery } from './gallery/ImageGallery'
import { TitleSection } from './title/TitleSection'
import { VariationSelector } from './variations/VariationSelector'

/** The sections of a product's page, from top to bottom. Each takes the product's id and reads the rest itself. */
export function ProductBody({ productId }: ProductBodyProps) {
  return (
    <Wrapper>
      <Card>
        <ImageGallery productId={productId} />
        <TitleSection productId={productId} />
        <VariationSelector productId={productId} />
        <BuyBox productId={productId} />
      </Card>
      <SellerDisclaimer productId={productId} />
    </Wrapper>
  )
}
export type ProductBodyProps = { productId: string }

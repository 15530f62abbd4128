import { Wrapper } from '../../design_kit'

/** The sections of a product's page, from top to bottom. Each takes the product's id and reads the rest itself. */
export function ProductBody({ productId: _productId }: ProductBodyProps) {
  return <Wrapper>{null}</Wrapper>
}
export type ProductBodyProps = { productId: string }

/*
 * Prints the authors from the product's attributes in one line, separated by commas.
 */
import { Text } from '../../../design_kit'
import { getAuthorName } from '../../core/product/attributes'
import { isBooks } from '../../core/product/categories'
import { useConfiguration } from '../../store/pageHooks'
import { useBreadcrumb, useProduct } from '../../store/productHooks'

/** Who wrote a book. */
export function AuthorNames({ productId }: { productId: string }) {
  const configuration = useConfiguration()
  const breadcrumb = useBreadcrumb(productId)
  const names = getAuthorName(useProduct(productId))?.values
  // Both must hold: another kind of product with such an attribute shows nothing, nor does a book
  // without names.
  if (!names?.length || !isBooks(configuration, breadcrumb)) return null
  return (
    <Text color="medium" spacingBottom="xxs">
      {names.join(', ')}
    </Text>
  )
}

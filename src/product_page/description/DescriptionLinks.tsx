/*
 * Draws a card with up to two rows that lead from the product page to its reading matter. The
 * first row changes with the product: its wording and its destination both depend on whether there
 * is a first chapter. The second leads to the technical sheet.
 */
import { useOpener } from '../../core/links'
import { Card, Grid } from '../../design_kit'
import { openFirstChapter } from '../shell/deepLinks'
import { isBooks } from '../product/categories'
import { navigate } from '../store/navigation'
import { useConfiguration } from '../store/pageHooks'
import { useBreadcrumb, useProduct } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'
import { ArrowLinkRow } from '../shared/ArrowLinkRow'
import { BrandLabel } from '../shared/BrandLabel'
import { useMeasures } from './useMeasures'

/** Links to the product's description and technical sheet. */
export function DescriptionLinks({ productId }: { productId: string }) {
  const dispatch = usePageDispatch()
  const configuration = useConfiguration()
  const open = useOpener()
  const breadcrumb = useBreadcrumb(productId)
  // Undefined while the product isn't in the store, in which case the row falls back to the
  // description.
  const firstChapter = useProduct(productId)?.firstChapter
  // Furniture with known dimensions has the link to its description beside them.
  const isElsewhere = useMeasures(productId).length > 0
  const synopsis = isBooks(configuration, breadcrumb) ? 'Sinopse' : 'Descrição'
  // A first chapter takes precedence over the synopsis, so a book that has one gets 'Primeiro
  // capítulo' and one that doesn't gets 'Sinopse'.
  const label = firstChapter ? 'Primeiro capítulo' : synopsis
  const sheet = 'Informações Técnicas'
  function openDescription() {
    // The chapter leaves this page through the opener, whereas the description stays within it and
    // takes the row's label as its title.
    if (firstChapter) open({ leave: () => void openFirstChapter(firstChapter, configuration.brandNick) })
    else dispatch(navigate('descricao', { id: productId, title: label }))
  }
  return (
    <Grid spacingLeft="xxs" spacingRight="xxs" spacingTop="xs" spacingBottom="xs">
      <Card>
        {!isElsewhere && (
          <ArrowLinkRow separatorSpacing={null} onPress={openDescription}>
            <BrandLabel>{label}</BrandLabel>
          </ArrowLinkRow>
        )}
        <ArrowLinkRow
          separator={false}
          onPress={() => dispatch(navigate('especificacao', { id: productId, title: sheet }))}
        >
          <BrandLabel>{sheet}</BrandLabel>
        </ArrowLinkRow>
      </Card>
    </Grid>
  )
}

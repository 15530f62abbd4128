import { drawPublished, textsOf, within } from '../../content_engine'
import { Col, Grid } from '../../design_kit'
import { columnsOf } from './columnsOf'
import { PublicationContent, type ProductPageBlock } from './onProductPage'

/** Blocks in columns of one width, as many to a row as editors chose for phones. */
export function PublicationGrid({ component, page }: ProductPageBlock) {
  const { type, options = '' } = textsOf(component, 'type', 'options')
  const beside = options.includes('Espaçamento Externo') ? 'sm' : undefined
  const between = options.includes('Espaçamento Interno') ? 'xxs' : undefined
  return (
    <Grid
      distribution="space-between"
      alignItems="flex-start"
      maxWidth
      spacingBottom="xs"
      spacingLeft={beside}
      spacingRight={beside}
    >
      {component.children?.map((child, index) => (
        <Col
          key={`index-child-${index}`}
          xxs={columnsOf(component)}
          spacingLeft={between}
          spacingRight={between}
          spacingBottom={type === 'grid' ? 'sm' : undefined}
        >
          {drawPublished(child, within(page, 'product'))}
        </Col>
      ))}
    </Grid>
  )
}

/** A cell with blocks of its own, as high as they are: it may stand below or above others. */
export const PublicationColumn = (block: ProductPageBlock) => (
  <Col style={{ flexBasis: 'auto' }}>
    <PublicationContent {...block} />
  </Col>
)

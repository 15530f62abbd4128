import { textsOf } from '../../content_engine'
import type { ComponentData } from '../../core/api'
import { Col, Grid, Image, Text, Title } from '../../design_kit'

/** Who wrote a book: a portrait beside some words. */
export function AuthorBanner({ component }: { component: ComponentData }) {
  const { productImage, bannerDescription } = textsOf(component, 'productImage', 'bannerDescription')
  if (!productImage && !bannerDescription) return null
  return (
    <Grid alignItems="center">
      <Col spacingBottom="xs">
        <Title size="sm" spacing={null}>
          O autor
        </Title>
      </Col>
      <Col xxs={4}>{productImage && <Image src={productImage} width={100} height={100} />}</Col>
      <Col xxs={8}>
        <Text size="xs">{bannerDescription}</Text>
      </Col>
    </Grid>
  )
}

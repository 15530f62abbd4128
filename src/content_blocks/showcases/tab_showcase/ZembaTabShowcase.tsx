/*
 * Draws a menu of selections, the banner of the chosen one and a grid of its products.
 * useSelections holds the choice and the loaded products, useFavourites the state of the hearts.
 * Menu and banner follow a choice at once, being read from the selections themselves, while title
 * and grid change only when the new products have come.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandContainer } from '../../../brand_views'
import { textsOf, type BlockConfigs, type PublishedItem } from '../../../content_engine'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { useFavourites } from '../../../core/favourites'
import { useOpener } from '../../../core/links'
import { Col, getTextTransform, Grid, Image, Option, Select } from '../../../design_kit'
import { LinkArea } from '../../parts/LinkArea'
import { HighRoom } from '../../parts/Room'
import { HeartCell } from '../HeartCell'
import { productsOf, useSelections } from './useSelections'

/** Several selections of products, of which the customer chooses one to see. */
export function ZembaTabShowcase(props: ZembaTabShowcaseProps) {
  const { children, selectTitle, placeholderText, configs, verticalSpace, screen = '' } = props
  // The menu, the choice and the banner all count in this filtered list, so their indexes agree.
  const selections = (children ?? []).filter(Boolean)
  // With loading under way and no products yet, the page keeps 212 for each row of two: five
  // picked products reserve 3 × 212 = 636.
  const { chosen, choose, isLogged, loading, title, products } = useSelections(selections, screen)
  const { isFavourite, toggle } = useFavourites(screen)
  const open = useOpener(configs)
  // Must stay below the hooks, which have to run at each draw.
  if (!selections.length) return null

  // A brand given by the page goes before the running one, both for the menu's text and for the
  // product links.
  const brand = configs?.brand || BrandManager.brand
  const { imgMobile, imgUrl, showcaseTitle } = textsOf(selections[chosen])
  return (
    <View style={{ marginVertical: verticalSpace ? 6 : 0 }}>
      <BrandContainer title={selectTitle ? `${selectTitle} ${title}` : title} style={card}>
        <View style={isUnderlined[BrandManager.brand] && underlined}>
          <Select
            mode="menu"
            spacing={null}
            hint={null}
            fixedPlaceholder={placeholderText || getTextTransform(brand, 'Outras seleções', true)}
            selectedIndex={chosen}
            onSelect={(_value, position) => choose(position)}
            style={select}
          >
            {selections.map((selection, index) => (
              <Option
                key={index}
                value={index}
                label={textsOf(selection).showcaseTitle}
                isSelected={index === chosen}
              />
            ))}
          </Select>
        </View>
        {imgMobile && (
          <LinkArea onPress={imgUrl ? () => open({ link: imgUrl }) : undefined}>
            <Image src={imgMobile} imageLabel={showcaseTitle} />
          </LinkArea>
        )}
      </BrandContainer>
      {loading && !products.length && (
        <HighRoom height={212 * Math.ceil(productsOf(selections[chosen]).length / 2)} />
      )}
      <Grid style={{ marginTop: 2, marginHorizontal: 12 }}>
        {products.map((product) => (
          <Col key={product.prodId} xxs={6} verticalAlign="flex-start">
            <HeartCell
              product={product}
              onPress={() => open({ product: product.prodId, brand })}
              heart={
                isLogged ? { marked: isFavourite(product), onPress: () => void toggle(product) } : undefined
              }
            />
          </Col>
        ))}
      </Grid>
    </View>
  )
}
export type ZembaTabShowcaseProps = {
  /** The choices: each has its banner, and products picked by hand. */
  children?: PublishedItem[]
  /**
   * Goes before the name of the selection: 'Presentes para' and 'Mãe' give 'Presentes para Mãe'.
   * Without it the name stands alone.
   */
  selectTitle?: string
  /**
   * Replaces 'Outras seleções' on the menu; an empty text doesn't.
   */
  placeholderText?: string
  configs?: BlockConfigs
  /**
   * Adds 6 above and below.
   */
  verticalSpace?: boolean
  /** Whose settings the services read; without it those that all screens share. */
  screen?: string
}

/**
 * Cuts off what would reach past the edge of the card, such as the banner.
 */
const card: ViewStyle = { marginHorizontal: 12, overflow: 'hidden' }
const select: TextStyle = {
  paddingVertical: 16,
  paddingHorizontal: 10,
  borderRadius: 8,
  backgroundColor: 'white',
}
/**
 * For the other brands the condition gives false, which React Native skips as a style.
 */
const underlined: ViewStyle = {
  marginBottom: 20,
  paddingHorizontal: 14,
  borderBottomWidth: 2,
  borderBottomColor: '#d1d1d1',
}
/**
 * Being a Record over the brand keys, it won't compile until a new brand has its entry.
 */
const isUnderlined: Record<BrandKey, boolean> = { ovra: true, teka: false, pilo: false, vrun: false }

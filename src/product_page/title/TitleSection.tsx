/*
 * Puts together the top of the product page from the authors, name, code, rating, stamp and
 * notice. It works out once whether the product counts as used and gives both the stamp and the
 * choice of notice that same answer, so they can't disagree. A used product therefore never shows
 * its launch date.
 */
import type { ViewStyle } from 'react-native'
import { Separator, Spacing, Text, View } from '../../design_kit'
import { boldLabels } from '../shared/BrandLabel'
import { useBrand, useFeature } from '../store/pageHooks'
import { useMainOffer, useProduct } from '../store/productHooks'
import { AuthorNames } from '../book_author/AuthorNames'
import { PreSaleNotice } from './PreSaleNotice'
import { ProductStamp } from './ProductStamp'
import { RatingLink } from './RatingLink'
import { UsedProductNotice } from './UsedProductNotice'

/** The product's name and rating, with notes on its condition or launch. */
export function TitleSection({ productId }: { productId: string }) {
  const brand = useBrand()
  const product = useProduct(productId)
  const { offer } = useMainOffer(productId)
  // `useFeature` has to stay on the left: after `&&` the hook would be skipped for some offers,
  // which React doesn't allow.
  const isUsed = useFeature('stampUsedOffer') && offer?.condition === 'USED'
  return (
    <Spacing marginLeft="sm" marginRight="sm" marginBottom="xs">
      <AuthorNames productId={productId} />
      <Text accessibilityRole="header" size="md" color="dark" strong={boldLabels[brand]}>
        {product?.name}
      </Text>
      <View inline style={line}>
        <Text size="xxs">(Cód. {productId})</Text>
        <RatingLink productId={productId} />
      </View>
      <ProductStamp productId={productId} isUsed={isUsed} />
      {isUsed ? <UsedProductNotice /> : <PreSaleNotice productId={productId} />}
      <Separator spacing={null} />
    </Spacing>
  )
}

/**
 * The minimum height keeps the row from shrinking when `RatingLink` renders nothing.
 */
const line: ViewStyle = { minHeight: 40, alignItems: 'center', justifyContent: 'space-between' }

/*
 * Shows what the brand adds to a product's cell, slot by slot. Each sample product is passed to
 * the plugin of every slot, so a row shows which fields of the product the plugin answers to.
 */
import { createElement } from 'react'
import { BrandManager } from '../../../src/core/brand'
import { Text, View } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const slots = ['FirstLine', 'BeforePrice', 'SuggestStamp', 'LastLine', 'InternationalStamp', 'PNLHStamp']
const products = {
  'new and used, recommended': {
    stock: 'true',
    conditions: ['NEW', 'REWRAPPED'],
    stamps: { 'sl-ovranaindica': true, 'sl-tekamarindica': true },
  },
  'from abroad': { isInternationalProduct: true },
  'to pick up in a store': { pickupStoreIncluded: true },
}

/** The brand's additions to a product's cell, each next to the name of its slot. */
export const specimens: Specimens = Object.fromEntries(
  Object.entries(products).map(([words, product]) => [words, <Stamps key={words} product={product} />]),
)

/**
 * The plugin is looked up by a name built at render, such as ProductCell.FirstLine, hence
 * createElement instead of a tag. The minimum height keeps a row for a slot that draws nothing.
 */
function Stamps({ product }: { product: object }) {
  return (
    <View style={{ gap: 8 }}>
      {slots.map((slot) => (
        <View key={slot} inline style={{ minHeight: 20, alignItems: 'center' }}>
          <Text size="xxs" color="medium" style={{ width: 120 }}>
            {slot}
          </Text>
          {createElement(BrandManager.getPlugin(`ProductCell.${slot}`), { product })}
        </View>
      ))}
    </View>
  )
}

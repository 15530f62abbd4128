/*
 * Fills a product cell with what a buyable line adds below the product: the quantity and price,
 * then the warnings, then the services. The line's callbacks expect the line's id first, so they
 * are bound to `lineId` here and the children pass on just a quantity or a service.
 */
import { LineFoot } from './LineFoot'
import type { BasketProductLineProps } from './BasketLineView'
import { BasketProductCell } from './BasketProductCell'
import { LinePrice } from './LinePrice'
import { ProductServiceRow } from './ProductServiceRow'
import { ProductWarningComponent } from './ProductWarningComponent'
import { QuantityPicker } from './QuantityPicker'

/** A line that can be bought. */
export function BasketLineContent(line: BasketProductLineProps) {
  // The bound `onChangeQuantity` has to follow the spread of `line` below, or the picker would get
  // the unbound one and pass a quantity as the id.
  const { lineId, modalProps, onChangeQuantity, onRemoveService } = line
  return (
    <BasketProductCell {...line}>
      <LineFoot>
        <QuantityPicker {...modalProps} {...line} onChangeQuantity={onChangeQuantity(lineId)} />
        <LinePrice {...line} />
      </LineFoot>
      {line.warnings.map((code, place) => (
        <ProductWarningComponent key={code} warningCode={code} index={place} />
      ))}
      {line.services.map((service) => (
        <ProductServiceRow
          key={service.id + service.optionId}
          service={service}
          enableRemoveButton
          onRemove={onRemoveService(lineId)}
        />
      ))}
    </BasketProductCell>
  )
}

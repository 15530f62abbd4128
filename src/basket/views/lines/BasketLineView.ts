import type { Step } from './useSteps'

/** One line of the cart as it is shown. */
export type BasketLineView = {
  lineId: string
  productId: string
  productSku: string
  productName: string
  /** "PHYSICAL" for what is delivered. */
  productType: string
  image: string
  sellerName: string
  /** Who delivers, where that isn't the seller. */
  deliveredBy: string | null
  /** Undefined if the back end leaves it out. */
  originalPrice?: number
  salesPrice?: number
  /** 0 for a product that is sold out. */
  quantity: number
  quantityOptions: QuantityOption[]
  services: LineService[]
  /** "NEW", "USED", "REWRAPPED" or "INTERNATIONAL". */
  condition: string
  isPrime: boolean
  freightTimeMessage: string
  warnings: string[]
  isPresale: boolean
  productDiffs: ProductDiff[]
  isGiftProduct: boolean
}

/** A quantity to choose; 0 removes the line. */
export type QuantityOption = { quantity: number; quantityMessage: string }
/** A service bought with the product, in the option that was chosen for it. */
export type LineService = { id: string; productSku: string; optionId: string; price?: number }
/** What distinguishes the variations of a product, such as the size. */
type ProductDiff = { type: string; value: string }

/** Opens and closes the basket's dialog. */
export type ModalProps = {
  showModal: (view: React.ReactNode, options?: { title?: string }) => void
  hideModal: () => void
}

export type BasketProductLineProps = BasketLineView & LineActions & { index: number; onClick?: () => void }

/** The props that all lines of a cart share. */
export type LineActions = {
  isLoading?: boolean
  isPickUpInStore?: boolean
  enableSoldAndDeliveredBy?: boolean
  enableProgressiveDiscount?: boolean
  enableProductDiff?: boolean
  isLogged?: boolean
  modalProps: ModalProps
  onChangeQuantity: (lineId: string) => (quantity: number) => Step
  onRemove: (lineId: string) => Step
  onRemoveService: (lineId: string) => (service: LineService) => Step
  onFavorite: (lineId: string, productSku: string) => Step
}

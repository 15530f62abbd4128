import { Modal } from '../../../design_kit'
import { ProductInfoScreen } from './ProductInfoScreen'

/** What there is to know of a product, in a sheet over the catalogue. It keeps its content while it slides away. */
export const ProductInfoModal = ({ visible, productId, onPressClose }: ProductInfoModalProps) => (
  <Modal aria-label="Informações do produto" visible={visible} onHide={onPressClose}>
    {productId && <ProductInfoScreen key={productId} prodId={productId} />}
  </Modal>
)
type ProductInfoModalProps = { visible: boolean; productId?: string; onPressClose: () => void }

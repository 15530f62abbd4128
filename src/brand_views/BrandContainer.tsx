import { BrandManager, type BrandKey } from '../core/brand'
import { CardContainer, type CardContainerProps } from './CardContainer'
import { HeaderContainer, type HeaderContainerProps } from './HeaderContainer'

/** Frames a section of a page the way the running brand does. */
export function BrandContainer(props: BrandContainerProps) {
  return isCard[BrandManager.brand] ? <CardContainer {...props} /> : <HeaderContainer {...props} />
}
type BrandContainerProps = HeaderContainerProps & CardContainerProps
const isCard: Record<BrandKey, boolean> = { ovra: true, teka: false, pilo: false, vrun: true }

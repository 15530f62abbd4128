import { BrandManager } from '../core/brand'
import { CardContainer, type CardContainerProps } from './CardContainer'
import { HeaderContainer, type HeaderContainerProps } from './HeaderContainer'

/** Frames a section of a page the way the running brand does. */
export function BrandContainer(props: BrandContainerProps) {
  const isCard = BrandManager.isOvra || BrandManager.isVrun
  return isCard ? <CardContainer {...props} /> : <HeaderContainer {...props} />
}
type BrandContainerProps = HeaderContainerProps & CardContainerProps

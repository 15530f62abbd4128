import type { ReactNode } from 'react'
import { Wrapper } from '../../design_kit'
import { LoadedProduct } from './LoadedProduct'

/** A white screen with padding that loads its product. */
export const PaddedScreen = ({ productId, children }: PaddedScreenProps) => (
  <LoadedProduct productId={productId}>
    <Wrapper style={white} contentContainerStyle={padded}>
      {children}
    </Wrapper>
  </LoadedProduct>
)
type PaddedScreenProps = { productId: string; children: ReactNode }

const white = { backgroundColor: 'white' }
const padded = { padding: 10 }

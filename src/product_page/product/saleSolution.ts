import type { ProductConfiguration } from '../config/productConfiguration'
import type { PageSession } from './visit'

const storeChainSolution = 'QVEM'

/** The channel that a sale is attributed to. */
export function getSaleSolution(configuration: ProductConfiguration, session?: PageSession) {
  const { subbrand, platform, saleSolution } = configuration
  if (subbrand === 'oempresas' || platform === 'native') return saleSolution
  return session?.cookies?.qarvChannel === storeChainSolution ? storeChainSolution : undefined
}

/** Whether a channel sells to companies. */
export const isBusinessSale = (saleSolution?: string) => saleSolution === 'DODURIDAZIDU'

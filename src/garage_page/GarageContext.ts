import { createContext, useContext } from 'react'
import type { BlockConfigs } from '../content_engine'
import type { GarageState } from './useGarageState'

type Garage = GarageState & { configs: BlockConfigs }

/** What the page knows and does, for each of its sections. */
export const GarageContext = createContext<Garage | undefined>(undefined)

export function useGaragePage() {
  const garage = useContext(GarageContext)
  if (!garage) throw new Error('Fora da garagem')
  return garage
}

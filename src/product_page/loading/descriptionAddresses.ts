import { address } from '../../platform/address'
import type { ProductConfiguration } from '../config/productConfiguration'

type DescriptionRequest = { id: string; configuration: ProductConfiguration; format?: 'json' | 'html' }

/** Where a product's description is asked for. */
export const getDescriptionApiUrl = ({ configuration, ...wanted }: DescriptionRequest) =>
  configuration.endpoints.description + pathOf(wanted)

export const getDescriptionApiPublicUrl = ({ configuration, ...wanted }: DescriptionRequest) =>
  configuration.endpoints.descriptionPublic + pathOf(wanted)

const pathOf = ({ id, format }: Omit<DescriptionRequest, 'configuration'>) =>
  address`/${id}` + (format ? `/${format}` : '')

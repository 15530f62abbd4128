import { address } from '../../platform/address'
import type { ProductConfiguration } from '../config/productConfiguration'

type DescriptionRequest = { id: string; configuration: ProductConfiguration; format?: 'json' | 'html' }

/** The address of a product's description. */
export const getDescriptionApiUrl = ({ configuration, ...wanted }: DescriptionRequest) =>
  configuration.endpoints.description + pathOf(wanted)

export const getDescriptionApiPublicUrl = ({ configuration, ...wanted }: DescriptionRequest) =>
  configuration.endpoints.descriptionPublic + pathOf(wanted)

const pathOf = ({ id, format }: Omit<DescriptionRequest, 'configuration'>) =>
  address`/${id}` + (format ? `/${format}` : '')

type Option = { readonly id: string; readonly name: string }

/** An extended warranty, an insurance or an installation. */
export type ProductService = {
  readonly id: string
  readonly name: string
  readonly options?: readonly Option[]
}

/** The services offered for one product, or for one part of a kit. */
export type ServiceGroup = {
  readonly productSku?: string
  readonly productId?: string
  readonly image?: string
  readonly name?: string
  readonly services: readonly ProductService[]
}

import type { Picture } from '../../offers'
import type { ProductConfiguration } from '../config/productConfiguration'
import { isEnabled } from '../config/isEnabled'
import type { ProductService, ServiceGroup } from '../store/entities/serviceRecord'

type Source = {
  readonly id?: string
  readonly sku?: string
  readonly product?: string
  readonly name?: string
  readonly images?: readonly Picture[] | null
}
type SkuInformation = { readonly hasKit?: boolean; readonly kit?: readonly Source[] }
type ServicesAnswer = readonly {
  readonly productSku?: string
  readonly services?: readonly ProductService[]
}[]

/** The groups of services that the customer chooses from: one for the product, or one for each part of a kit. */
export function formatProductService(
  product: Source,
  { hasKit, kit = [] }: SkuInformation,
  answer: ServicesAnswer,
  configuration: ProductConfiguration,
): ServiceGroup[] {
  const groupOf = (source: Source, services: readonly ProductService[]) =>
    fillProductService({ services: sortServices(services.map(addOptionNone)) }, source, configuration)

  if (!hasKit)
    return [
      groupOf(
        product,
        answer.flatMap(({ services = [] }) => services),
      ),
    ]
  const groups = answer.map(({ productSku, services = [] }) =>
    groupOf(kit.findLast(({ sku }) => sku === productSku) ?? product, services),
  )
  return sortProductServices(groups)
}

/** Adds the ids, name and picture of the product or kit part to its group. */
export function fillProductService(
  group: ServiceGroup,
  source: Source,
  { productImageNotFound }: ProductConfiguration,
): ServiceGroup {
  return {
    ...group,
    productSku: source.id ?? source.sku,
    productId: source.id ?? source.product,
    image: source.images?.[0]?.big ?? productImageNotFound,
    name: source.name,
  }
}

/** Adds the option to decline the service. */
export const addOptionNone = (service: ProductService): ProductService => ({
  ...service,
  options: [...(service.options ?? []), { id: 'NONE', name: `Sem ${service.name}` }],
})

export const sortServices = (services: readonly ProductService[]) =>
  moveUp(moveUp(services, 'id', 'GARANTIA_ESTENDIDA'), 'id', 'ROUBO_FURTO')

/** The parts of a kit in reverse order, then the kit itself. */
export const sortProductServices = (groups: readonly ServiceGroup[]) => {
  const isPart = ({ productId, productSku }: ServiceGroup) => productId !== productSku
  return [...groups.filter(isPart).reverse(), ...groups.filter((group) => !isPart(group))]
}

/** Moves the entries whose `field` has the value to the front. */
export const moveUp = <Entry extends object>(
  list: readonly Entry[],
  field: keyof Entry,
  value: unknown,
): Entry[] => [
  ...list.filter((entry) => entry[field] === value),
  ...list.filter((entry) => entry[field] !== value),
]

export const newServicePageEnabled = ({ feature }: ProductConfiguration) => isEnabled(feature.newServicePage)

type Experiments = { readonly experiments?: Readonly<Partial<Record<string, string>>> }
export const newServicePageTestAbEnabled = ({ experiments }: Experiments) =>
  experiments?.CAT_023_SERV === 'NEW'

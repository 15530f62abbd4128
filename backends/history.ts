import { storeChain } from './catalogue/sellers'
import { everyone } from './people'
import { backEnd, type World } from './world'

type ViewedStore = { customerId: string; sellerStoreId: string; sellerId: string }

const viewed = (world: World) =>
  world.keep('viewed-stores', (): ViewedStore[] =>
    everyone
      .filter(({ isRegular }) => isRegular)
      .map(({ customerId }) => ({ customerId, sellerStoreId: '502', sellerId: storeChain.id })),
  )

/** The ids of the stores that a customer viewed, most recent first. */
export const viewedStores = (world: World, customerId?: string) => [
  ...new Set(
    viewed(world)
      .filter((store) => store.customerId === customerId)
      .map(({ sellerStoreId }) => sellerStoreId),
  ),
]

const viewedBy = (world: World, visitor = '') => world.keep(`viewed-products:${visitor}`, (): string[] => [])

/** The ids of the products whose pages a visitor has opened, most recent first. */
export const viewedProducts = (world: World, visitor?: string) => [...new Set(viewedBy(world, visitor))]
export const viewProduct = (world: World, visitor: string | undefined, id: string) =>
  void viewedBy(world, visitor).unshift(id)

/** Stores what customers have viewed. */
export const history = backEnd().post('/viewed-stores', async (context) => {
  viewed(context.var.world).unshift(await context.req.json<ViewedStore>())
  return context.json({ saved: true }, 201)
})

export { brandBootstrap } from './brandBootstrap'
export type { BrandSetup } from './BrandSetup'

import { publishedType } from '../../../content_engine'
import { GarageTabs } from '../garage/GarageTabs'
import { Furniture } from './Furniture'
import { PostalCodeCheck } from './PostalCodeCheck'
import { ToysFilterContainer } from './ToysFilterContainer'

/** Blocks that work with the listing or the state of their page, and stand nowhere else. */
export const furniture = publishedType({
  looks: { page: (component, page) => <Furniture component={component} page={page} /> },
})
export const garageTabs = publishedType({
  looks: { page: (_component, { press }) => <GarageTabs press={press} /> },
})
export const postalCodeCheck = publishedType({
  looks: { page: (component, page) => <PostalCodeCheck component={component} page={page} /> },
})
export const toysFilter = publishedType({
  looks: { page: (component) => <ToysFilterContainer component={component} /> },
})

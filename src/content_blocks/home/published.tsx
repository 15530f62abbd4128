import { drawBlock, publishedType } from '../../content_engine'
import { faded, spacing } from './frames'

export const topDepartments = publishedType({
  home: {
    load(component) {
      const { children, link } = component
      return children?.length ? { component, link, departments: children } : undefined
    },
    look: (data, { model: item, configs }) =>
      faded(drawBlock('TopDepartments', { style: spacing, data, configs, item })),
  },
})

export const accountLists = publishedType({
  home: {
    load: ({ children }) => children ?? [],
    look: (data, { model: item, configs }) =>
      faded(drawBlock('AccountLists', { style: spacing, data, configs, item })),
  },
})

export const explorer = publishedType({
  home: {
    load: (component) => component,
    look: (_component, { model: item, configs }) => faded(drawBlock('CrossExplorer', { item, configs })),
  },
})

export const optIn = publishedType({
  looks: {
    page: (component, { configs, publication: hotsite }) =>
      drawBlock('ZembaCR', { screenProps: { configs }, component, hotsite, configs }),
  },
})

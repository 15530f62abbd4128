import { publishedType } from '../../content_engine'
import { CrossExplorer } from '../explorer/CrossExplorer'
import { AccountLists } from './account_links/AccountLists'
import { TopDepartments } from './departments/TopDepartments'
import { faded, spacing } from './frames'

export const topDepartments = publishedType({
  home: {
    load(component) {
      const { children, link } = component
      return children?.length ? { component, link, departments: children } : undefined
    },
    look: (data, { model: item, configs }) =>
      faded(<TopDepartments style={spacing} data={data} configs={configs} item={item} />),
  },
})

export const accountLists = publishedType({
  home: {
    load: ({ children }) => children,
    look: (data, { configs }) => faded(<AccountLists style={spacing} data={data} configs={configs} />),
  },
})

export const explorer = publishedType({
  home: {
    load: (component) => component,
    look: (_component, { model: item, configs }) => faded(<CrossExplorer item={item} configs={configs} />),
  },
})

/*
 * Connects the tab showcase to published content: two texts and the children are read from the
 * component, then drawn with the page's configs.
 */
import { publishedType, textsOf } from '../../../content_engine'
import { onLight } from '../../parts/onLight'
import { ZembaTabShowcase } from './ZembaTabShowcase'

export const tabShowcase = publishedType({
  read: (component) => ({
    ...textsOf(component, 'selectTitle', 'placeholderText'),
    children: component.children,
  }),
  looks: {
    page: (fields, page) =>
      onLight(page, <ZembaTabShowcase {...fields} configs={page.configs} verticalSpace />),
  },
})

/*
 * Offers the sign-up block with a single look, `page`, drawn by ZembaCR.
 */
import { blockProps, publishedType } from '../../content_engine'
import { ZembaCR } from './ZembaCR'

export const optIn = publishedType({
  looks: { page: (_component, page) => <ZembaCR {...blockProps(page)} /> },
})

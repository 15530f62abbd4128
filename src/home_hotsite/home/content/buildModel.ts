import { findPublishedType, modelTypeOf, type PageEntry } from '../../../content_engine'
import type { Publication } from '../../../core/api'
import { setupModel } from '../../../listing'
import type { HomeConfigs } from '../homeStore'

/** What the home shows of a publication: the model of a type that is prepared for it, else the publication itself. */
export async function buildModel(publication: Publication, configs: HomeConfigs): Promise<PageEntry> {
  const { component, position, name } = publication
  const { type } = component ?? {}
  const home = findPublishedType(type)?.home
  if (!component || !type || !home?.load) return publication
  const content = await home.load(component, configs)
  if (!content) return null
  const model = setupModel(modelTypeOf(type), position, content, name, type)
  return home.keepsComponent ? { ...model, component } : model
}

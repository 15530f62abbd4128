import { Carousel } from '../../../content_blocks'
import type { PublishedItem } from '../../../content_engine'
import { useOpener } from '../../../core/links'
import { SectionHeader } from '../parts/SectionHeader'
import { useKelmStore } from '../state/KelmStore'
import type { StoreCategory } from '../state/records'
import { TrackingService } from '../tracking'

/** The kinds of stores, each with its picture. The market is an app of its own. */
export function StoreCategories({ categories }: { categories: StoreCategory[] }) {
  const open = useOpener()
  const { navigation } = useKelmStore()
  function show(category: StoreCategory) {
    if (category.id === 'MERCADO') open({ deeplink: 'ovra://mercado' })
    else navigation.navigate('SelectStoreByCategoryScreen', { category })
    TrackingService.logKelmStoreAction('CategoryPress')
  }
  const children = categories.map((category) => ({
    _id: category.id,
    title: category.name,
    small: category.image,
    category,
  }))
  return (
    <>
      <SectionHeader title="tipos de lojas" style={{ marginBottom: 0 }} />
      <Carousel
        componentData={{ itemsToShowMobile: 4.5, ignoreScrollbar: true, whiteBackground: 'no', children }}
        onPress={(item: PublishedItem) => show((item as (typeof children)[number]).category)}
      />
    </>
  )
}

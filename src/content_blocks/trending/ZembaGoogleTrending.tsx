import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { textsOf, type BlockProps } from '../../content_engine'
import { logFailure } from '../../core/failures'
import { useOpener } from '../../core/links'
import { createRunner } from '../../core/loading'
import { PanResponder } from '../../design_kit'
import { Chart } from './Chart'
import { TopicList } from './TopicList'
import { TopicShelf } from './TopicShelf'
import { loadShelf, topicsOf, type Shelf } from './topics'

type Shown = { slot: string; shelf?: Shelf; status: 'loading' | 'failed' | 'ready' }

/** What people look for these days, as a small chart; the topics at the top show their products in a sheet. */
export function ZembaGoogleTrending({ componentData, screenName = 'hotsite', configs }: BlockProps) {
  const [shown, show] = useState<Shown>()
  const [isOpen, setOpen] = useState(false)
  const [loads] = useState(() => createRunner<Shown | undefined>(show))
  useEffect(() => loads.cancel, [loads])
  const open = useOpener(configs)
  const topics = topicsOf(componentData)
  const { googleTrendingCoverMobile: cover, backgroundColorCardsMobile: ground } = textsOf(componentData)

  /** Opens the sheet with a topic's products; the latest press wins. */
  async function load(slot: string) {
    const run = loads.begin()
    run.write({ slot, status: 'loading' })
    const next = await loadShelf(slot).then(
      (shelf): Shown => ({ slot, shelf, status: 'ready' }),
      (failure): Shown => {
        logFailure('ZembaGoogleTrending error loading products: ', failure)
        return { slot, status: 'failed' }
      },
    )
    if (!run.isCurrent()) return
    run.write(next)
    setOpen(true)
  }
  /** Closing the sheet while it reloads also cancels the load, which would open it again. */
  function close() {
    setOpen(false)
    if (shown?.status === 'loading') loads.begin().write(undefined)
  }
  function openProduct(product: string) {
    setOpen(false)
    // The sheet closes before the product's page opens.
    setTimeout(() => open({ product }), 500)
  }
  const press = (slot: string) => void load(slot)
  return (
    <View style={{ marginHorizontal: 12 }}>
      <PanResponder aria-label="Produtos em alta" visible={isOpen} onHide={close}>
        {shown && (
          <TopicShelf
            shelf={shown.shelf}
            isLoading={shown.status === 'loading'}
            screen={screenName}
            onPress={openProduct}
            onRetry={() => press(shown.slot)}
          />
        )}
      </PanResponder>
      <Chart cover={cover} topics={topics} loading={shown?.status === 'loading' && !isOpen} onPress={press} />
      <TopicList topics={topics} backgroundColor={ground} onPress={press} />
    </View>
  )
}

import { View } from 'react-native'
import { Fade, RecommendationsDataSource, type BlockProps } from '../../content_engine'
import { BrandManager } from '../../core/brand'
import { useLoad } from '../../core/loading'
import { Loading } from '../../design_kit'
import { Room } from '../parts/Room'
import { Recommendation } from './Recommendation'

/** Products that the vendor recommends for a placement of the page. */
export function ZembaRichRelevance({ publicationData, screenName }: BlockProps) {
  const { state } = useLoad(publicationData?.component?.placementId, async () =>
    RecommendationsDataSource([{ ...publicationData }], screenName),
  )
  if (state.status === 'loading')
    return (
      <Room height={430}>
        <View style={{ margin: 20 }}>
          <Loading size="lg" color={BrandManager.colors.primary} />
        </View>
      </Room>
    )
  const [shelf] = (state.status === 'ready' && state.data) || []
  return shelf ? (
    <Fade>
      <Recommendation data={shelf} style={{ marginVertical: 12 }} />
    </Fade>
  ) : null
}

import type { ViewStyle } from 'react-native'
import { Placeholder } from '../../brand_views'
import { useLoad } from '../../core/loading'
import { Iframe, Loading, View } from '../../design_kit'
import { fetchHTML } from '../requests/requests'

/** A product's description at full height. Sellers write it, so scripts are blocked and links open outside the app. */
export function DescriptionFrame({ address }: { address: string }) {
  const { state, reload } = useLoad(address, async () => (await fetchHTML(address)).body)
  if (state.status === 'loading')
    return (
      <View style={busy}>
        <Loading size="lg" variant="primary" />
      </View>
    )
  if (state.status === 'failed') return <Placeholder onRetry={reload} />
  return <Iframe content={state.data} outside="http" scrollEnabled={false} />
}

const busy: ViewStyle = { height: 200, alignItems: 'center', justifyContent: 'center' }

import type { ViewStyle } from 'react-native'
import { Placeholder } from '../../brand_views'
import { useLoad } from '../../core/loading'
import { Iframe, Loading, View } from '../../design_kit'
import { FetchError } from '../requests/exchange'
import { fetchHTML } from '../requests/requests'

/** A product's description, as high as it is. Sellers write it: its scripts stay still, and its links open outside the app. */
export function DescriptionFrame({ address }: { address: string }) {
  const { state, reload } = useLoad(address, () => readDescription(address))
  if (state.status === 'loading')
    return (
      <View style={busy}>
        <Loading size="lg" variant="primary" />
      </View>
    )
  if (state.status === 'failed') return <Placeholder onRetry={reload} />
  return state.data === undefined ? (
    <Iframe src={address} scripts={false} scrollEnabled={false} />
  ) : (
    <Iframe content={state.data} outside="http" scrollEnabled={false} />
  )
}

/** The description's page; none where no answer came, which the frame may wait for longer. It fails when the service refuses. */
async function readDescription(address: string) {
  try {
    return (await fetchHTML(address)).body
  } catch (failure) {
    if (failure instanceof FetchError) throw failure
    return undefined
  }
}

const busy: ViewStyle = { height: 200, alignItems: 'center', justifyContent: 'center' }

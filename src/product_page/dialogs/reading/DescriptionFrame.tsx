import type { ViewStyle } from 'react-native'
import { Iframe, Loading, View } from '../../../design_kit'
import { useLoad } from '../../../core/loading'
import { fetchHTML } from '../../core/http/requests'

/** A product's description, as high as it is. Sellers write it: its scripts stay still, and its links open outside the app. */
export function DescriptionFrame({ address }: { address: string }) {
  const { state } = useLoad(address, async () => (await fetchHTML(address)).body)
  if (state.status === 'loading')
    return (
      <View style={busy}>
        <Loading size="lg" variant="primary" />
      </View>
    )
  return state.status === 'ready' ? (
    <Iframe content={state.data} outside="http" scrollEnabled={false} />
  ) : (
    <Iframe src={address} scripts={false} scrollEnabled={false} />
  )
}

const busy: ViewStyle = { height: 200, alignItems: 'center', justifyContent: 'center' }

import { View } from 'react-native'
import { Iframe } from '../../design_kit'

/** A published web page in a frame of its published height ("350px"). */
export function IFrameUrl({ url, frameHeight = 200 }: IFrameUrlProps) {
  if (!url) return null
  return (
    <View style={{ height: parseFloat(String(frameHeight)) || 200 }}>
      <Iframe src={url} />
    </View>
  )
}
type IFrameUrlProps = { url?: string; frameHeight?: string | number }

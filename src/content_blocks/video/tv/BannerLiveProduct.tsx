import { Image, View, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../../brand_views'
import { PublicationLabel, type BlockConfigs, type FlexTessikModel } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { getImageURL } from '../../../core/formats'
import { useOpener, type ExtraParams } from '../../../core/links'
import { AppContext } from '../../../core/shell'
import { Touchable } from '../../../design_kit'
import { tvOfferLink } from '../../media/tvOfferLink'
import { useVideoServer } from '../useVideoServer'
import { BlinkingDot } from './BlinkingDot'
import { useLiveProduct } from './useLiveProduct'

/** The product that is being sold on television right now; a press opens the broadcast. */
export function BannerLiveProduct({ data, configs, item, style, screen = '' }: BannerLiveProductProps) {
  const openTarget = useOpener(configs)
  const { liveVideoId } = useVideoServer()
  const settings = configs as LiveSettings | undefined
  const product = useLiveProduct(Number(settings?.live_product_interval_in_ms) || 60000, screen)
  const { size } = BrandManager.font

  function open() {
    const link = tvOfferLink(data?.videoId || liveVideoId, { isLive: true })
    openTarget({ link })
    if (!data?.extraParams || !settings) return
    AppContext.setExternalParameters({ opn: settings.liveTVOpn || 'QOVINATEL' }, true)
    AppContext.setExternalParameters({ ...data.extraParams, epar: settings.liveTVEpar }, false)
  }
  const picture = getImageURL(product?.image)
  return (
    <>
      <PublicationLabel configs={configs} model={item} />
      {product && (
        <View style={style}>
          <Touchable onPress={open} style={row}>
            <Image source={picture ? { uri: picture } : undefined} resizeMode="contain" style={pictureBox} />
            <View style={{ flex: 1 }}>
              <View style={onAir}>
                <BlinkingDot />
                <ScalableText style={[white, { fontSize: size.xs, fontWeight: 'bold' }]}>
                  NO AR AGORA
                </ScalableText>
              </View>
              <ScalableText numberOfLines={2} style={[white, { fontSize: size.md }]}>
                {product.name}
              </ScalableText>
            </View>
            <View style={play}>
              <Image source={assets.icoPlay} resizeMode="contain" style={{ width: 15, height: 15 }} />
            </View>
          </Touchable>
        </View>
      )}
    </>
  )
}
type BannerLiveProductProps = {
  data?: { videoId?: string; extraParams?: ExtraParams } | null
  configs?: BlockConfigs
  /** The model, on the home page. */
  item?: FlexTessikModel
  style?: StyleProp<ViewStyle>
  /** Whose settings the services read; without it those that all screens share. */
  screen?: string
}
type LiveSettings = {
  live_product_interval_in_ms?: number | string
  liveTVOpn?: string
  liveTVEpar?: string
}

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  padding: 12,
  backgroundColor: '#6E00D6',
}
const pictureBox: ImageStyle = { width: 70, height: 70, borderRadius: 10, backgroundColor: 'white' }
const onAir: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 4 }
const white: TextStyle = { color: 'white' }
const play: ViewStyle = {
  width: 44,
  height: 44,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 22,
  backgroundColor: 'rgba(0, 0, 0, 0.3)',
}

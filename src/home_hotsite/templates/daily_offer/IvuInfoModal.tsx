/*
 * Slides a whole page over the screen with a cross to close it and a published picture that
 * explains the wallet. WalletInfo loads the picture through loadWalletInfo and shows a spinner, a
 * failure text or the picture itself. A touch on the picture closes the page first and then
 * follows its link, if it has one.
 */
import { ScrollView, useWindowDimensions, View, type TextStyle, type ViewStyle } from 'react-native'
import { LoadingSpinner, Text } from '../../../brand_views'
import { useConfig } from '../../../core/config'
import { orElse } from '../../../core/failures'
import { useLoad } from '../../../core/loading'
import { Image, SafeAreaView, SlidingLayer, Touchable } from '../../../design_kit'
import { openLink } from '../../../platform/links'
import { loadWalletInfo } from './loadWalletInfo'

/** Explains the wallet that cashback goes to. */
export function IvuInfoModal({ visible, onClose }: IvuInfoModalProps) {
  return (
    <SlidingLayer aria-label="Ivu" whole visible={visible} onBack={onClose}>
      <SafeAreaView style={page}>
        <Touchable accessibilityLabel="Fechar" onPress={onClose} style={corner}>
          <Text style={cross}>{'  X  '}</Text>
        </Touchable>
        <WalletInfo onClose={onClose} />
      </SafeAreaView>
    </SlidingLayer>
  )
}
type IvuInfoModalProps = { visible: boolean; onClose: () => void }

function WalletInfo({ onClose }: Pick<IvuInfoModalProps, 'onClose'>) {
  const { width } = useWindowDimensions()
  // The default publication steps in only where the setting is undefined; any other value is
  // turned into text before it is fetched.
  const { modalIvuPublication = 'modal-ivu/ovrana/produto' } = useConfig('hotsite').extras ?? {}
  const { state } = useLoad(null, () => loadWalletInfo(String(modalIvuPublication)))
  if (state.status === 'loading') return <LoadingSpinner />
  if (state.status === 'failed') {
    return (
      <View style={centred}>
        <Text>Falha de conexão.</Text>
      </View>
    )
  }
  // Both other states have returned by now, so the data is there.
  const { image, ratio, link } = state.data
  function open() {
    onClose()
    // The link opens half a second after onClose, not while the layer is still being told to
    // close. Without a link the touch just closes the page.
    if (link) setTimeout(() => void openLater(link), 500)
  }
  // The height follows from the picture's proportions: a width of 360 with a ratio of 0.5 gives
  // 720, which may exceed the screen, hence the scrolling.
  return (
    <ScrollView>
      <Touchable accessibilityRole="link" onPress={open}>
        <Image src={image} width={width} height={width / ratio} />
      </Touchable>
    </ScrollView>
  )
}

/**
 * The failure text names the link without its query, so "page?a=1" appears as "page"; openLink
 * still gets all of it. The s flag lets the cut run past line breaks.
 */
const openLater = (link: string) =>
  orElse(`Não foi possível abrir ${link.replace(/\?.*/s, '')}`, undefined, () => openLink(link))

const page: ViewStyle = { flex: 1, backgroundColor: 'white' }
const corner: ViewStyle = { alignSelf: 'flex-end', padding: 12 }
const cross: TextStyle = { fontSize: 18, color: '#666' }
const centred: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' }

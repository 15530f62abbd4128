import type { ViewStyle } from 'react-native'
import { Badge, Image, Modal, Separator, Text, View } from '../../../design_kit'
import { isPad } from '../../shell/device'
import { useShownPictures } from '../../gallery/useShownPictures'
import { useChoice, useMainOffer, useProduct } from '../../store/productHooks'
import { usePageState } from '../../store/usePageState'
import type { DialogProps } from '../../shared/DialogProps'
import { CashbackInfo } from '../CashbackInfo'
import { WalletApp } from './WalletApp'
import { WalletCode } from './WalletCode'

/** How to pay an order with the group's wallet: in its app on this phone, or on tablets by a QR code. */
export function IvuOrderDialog({ productId, show, onHide }: DialogProps) {
  const { isLoading, lastFetched, error, deepLink, qrCodeLink } = usePageState(({ order }) => order)
  const { offer } = useMainOffer(productId)
  const isSettled = !isLoading && Boolean(lastFetched || error)
  const cashback = offer && <CashbackInfo offer={offer} />
  const way = isPad()
    ? qrCodeLink && <WalletCode code={qrCodeLink} cashback={cashback} />
    : deepLink && <WalletApp link={deepLink} cashback={cashback} onLeave={onHide} />
  return (
    <Modal title="pagar com Ivu é fácil e rápido!" visible={show && isSettled} onHide={onHide}>
      <OrderedProduct productId={productId} />
      <Separator />
      {(!error && way) || <Text>Erro ao carregar</Text>}
    </Modal>
  )
}

function OrderedProduct({ productId }: { productId: string }) {
  const name = useProduct(productId)?.name
  const [picture] = useShownPictures(productId)
  const { selectedVars } = useChoice(productId)
  return (
    <View inline style={row}>
      <Image src={picture?.medium ?? undefined} imageLabel={name} width={85} height={85} />
      <View style={about}>
        <Text size="xs">{name}</Text>
        {Object.entries(selectedVars).map(([type, value]) => (
          <Badge key={type} variant="bordered">{`${type}: ${value}`}</Badge>
        ))}
      </View>
    </View>
  )
}

const row: ViewStyle = { alignItems: 'center', gap: 12 }
const about: ViewStyle = { flex: 1, gap: 6 }

import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager, type BrandKey } from '../../core/brand'
import { Svg } from '../../design_kit'

/** A payment method's icon, the logo of a card's brand, or a small card with a name on it. */
export function PaymentIcon({ image = '' }: { image?: string }) {
  const sign = (Object.hasOwn(signs, image) && signs[image]) || { icon: 'icon-credit-card' }
  if (sign.name)
    return (
      <View style={[box, card, { backgroundColor: sign.colour }]}>
        <Text numberOfLines={1} style={name}>
          {sign.name}
        </Text>
      </View>
    )
  const fill = image === 'pix' ? BrandManager.colors.primary : '#555'
  return (
    <View style={box}>
      <Svg
        image={sign.icon}
        theme={sign.brand && { brand: sign.brand }}
        width={sign.brand ? 55 : 30}
        height={sign.brand ? 35 : 30}
        fill={sign.brand ? undefined : fill}
      />
    </View>
  )
}

type Sign = { icon?: string; brand?: BrandKey; name?: string; colour?: string }
const cardNamed = (name: string, colour: string): Sign => ({ name, colour })
const mastercard = cardNamed('master', '#2b2d33')
const brandCard = (brand: BrandKey): Sign => ({ icon: 'icon-brand-card', brand })
const store = { icon: 'icon-pickup-store' }

const signs: Record<string, Sign> = {
  bill: { icon: 'icon-bank-slip' },
  bradesco_facil: cardNamed('bradesco', '#b0103a'),
  aura_pre_aproved: cardNamed('aura', '#d2691e'),
  visa: cardNamed('VISA', '#1a3f8f'),
  mastercard,
  mastercard_pre_aproved: mastercard,
  american: cardNamed('amex', '#1676b9'),
  diners: cardNamed('diners', '#3c5a78'),
  elo: cardNamed('elo', '#111'),
  hipercard: cardNamed('hiper', '#a3161b'),
  wallet: { icon: 'icon-ivu-symbol' },
  voucher: { icon: 'icon-offer-discount' },
  debit_account: { icon: 'icon-dollar-sign' },
  kelm: store,
  correspondent: store,
  cartao_ovra_mastercard: brandCard('ovra'),
  cartao_ovra_visa: brandCard('ovra'),
  cartao_teka_martercard: brandCard('teka'),
  cartao_teka_visa: brandCard('teka'),
  cartao_teka_aura: brandCard('teka'),
  cartao_pilo_mastercard: brandCard('pilo'),
  cartao_pilo_visa: brandCard('pilo'),
  pix: { icon: 'icon-pix' },
}

const box: ViewStyle = { width: 55, height: 35, alignItems: 'center', justifyContent: 'center' }
const card: ViewStyle = { borderRadius: 4 }
const name: TextStyle = { fontSize: 11, fontWeight: 'bold', color: '#fff' }

import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { Image, Separator, Svg, Text, View } from '../../../design_kit'
import { Sentence, strong } from '../../shared/Sentence'

/** The order's QR code, to scan with the wallet's app on another device. */
export const WalletCode = ({ code, cashback }: { code: string; cashback: ReactNode }) => (
  <>
    <View inline style={row}>
      <View style={{ flex: 1 }}>{cashback}</View>
      <Image src={code} imageLabel="QR Code" width={250} height={250} />
    </View>
    <Separator />
    <View style={steps}>
      <Sentence size="xs" words={['1. Abra o aplicativo ', strong('Ivu Digital'), '.']} />
      <View inline style={line}>
        <Text size="xs">Se você ainda não tem, baixe no</Text>
        <Svg image="social-gplay" width={90} height={20} fill="#666" />
        <Text size="xs">ou</Text>
        <Svg image="social-appstore" width={80} height={20} fill="#666" />
      </View>
      <View inline style={line}>
        <Sentence size="xs" words={['2. Clique em ', strong('Pagar')]} />
        <Svg image="icon-ivu" width={20} height={20} fill="#666" />
        <Text size="xs">e aponte para o QR Code ao lado.</Text>
      </View>
      <Sentence size="xs" words={['3. Pronto, agora é só finalizar o pagamento com ', strong('Ivu.')]} />
    </View>
  </>
)

const row: ViewStyle = { alignItems: 'center', gap: 15 }
const steps: ViewStyle = { gap: 10 }
const line: ViewStyle = { flexWrap: 'wrap', alignItems: 'center', gap: 5 }

/*
 * Lays out the cashback beside the QR code and, below a separator, three steps for paying with the
 * wallet. `code` is used directly as the image's source, so it must be something an image can load
 * and not the text to encode. The second step tells the customer to point at the code 'ao lado',
 * which holds only while the two share a row.
 */
import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { Image, Separator, Svg, Text, View } from '../../../design_kit'

/** The order's code, for the wallet's app on another device. */
export const WalletCode = ({ code, cashback }: { code: string; cashback: ReactNode }) => (
  <>
    <View inline style={row}>
      <View style={{ flex: 1 }}>{cashback}</View>
      <Image src={code} imageLabel="QR Code" width={250} height={250} />
    </View>
    <Separator />
    <View style={steps}>
      <Text size="xs">
        1. Abra o aplicativo{' '}
        <Text size="xs" strong>
          Ivu Digital
        </Text>
        .
      </Text>
      <View inline style={line}>
        <Text size="xs">Se você ainda não tem, baixe no</Text>
        <Svg image="social-gplay" width={90} height={20} fill="#666" />
        <Text size="xs">ou</Text>
        <Svg image="social-appstore" width={80} height={20} fill="#666" />
      </View>
      <View inline style={line}>
        <Text size="xs">
          2. Clique em{' '}
          <Text size="xs" strong>
            Pagar
          </Text>
        </Text>
        <Svg image="icon-ivu" width={20} height={20} fill="#666" />
        <Text size="xs">e aponte para o QR Code ao lado.</Text>
      </View>
      <Text size="xs">
        3. Pronto, agora é só finalizar o pagamento com{' '}
        <Text size="xs" strong>
          Ivu.
        </Text>
      </Text>
    </View>
  </>
)

/**
 * The image keeps its fixed width of 250 and the cashback's `flex: 1` takes what remains.
 */
const row: ViewStyle = { alignItems: 'center', gap: 15 }
const steps: ViewStyle = { gap: 10 }
/**
 * Wrapping keeps the store badges and icons visible on narrow screens, where text and images don't
 * fit on one line.
 */
const line: ViewStyle = { flexWrap: 'wrap', alignItems: 'center', gap: 5 }

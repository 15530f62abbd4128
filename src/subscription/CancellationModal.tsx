import { Image, ScrollView, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../brand_views'
import { BrandManager } from '../core/brand'
import { openDeeplink, useOpener } from '../core/links'
import { SafeAreaView, SlidingLayer, Touchable } from '../design_kit'
import { address } from '../platform/address'
import type { Subscription } from './subscriptionRules'
import { red, SubscriptionButton } from './SubscriptionButton'

/** Explains what cancelling the subscription means, and leads to its order, where it is cancelled. */
export function CancellationModal({ visible, onHide, expiration, orderId }: CancellationModalProps) {
  const open = useOpener()
  function goOn() {
    onHide()
    const openOrder = () => void openDeeplink(`${BrandManager.brand}://${address`orders/${orderId}`}`)
    // The shell opens the order once this dialog is gone.
    open({ leave: () => void setTimeout(openOrder, 1000) })
  }
  return (
    <SlidingLayer
      aria-label="Não quero continuar"
      whole
      visible={visible}
      onBack={onHide}
      style={{ backgroundColor: 'white' }}
    >
      <SafeAreaView style={{ flex: 1 }}>
        <Touchable accessibilityRole="button" accessibilityLabel="Fechar" onPress={onHide} style={closing}>
          <Image source={assets.clear} style={cross} />
        </Touchable>
        <ScrollView contentContainerStyle={{ padding: 20, paddingTop: 0 }}>
          <Text accessibilityRole="header" numberOfLines={2} style={title}>
            Não quero continuar com o Ovrana Dorer
          </Text>
          {textsUntil(expiration).map((text) => (
            <Text key={text} style={paragraph}>
              {text}
            </Text>
          ))}
          <View style={{ marginTop: 12 }}>
            <SubscriptionButton filled text="mudei de ideia, quero voltar" onPress={onHide} />
            <SubscriptionButton text="continuar cancelamento" onPress={goOn} />
          </View>
        </ScrollView>
      </SafeAreaView>
    </SlidingLayer>
  )
}
type CancellationModalProps = Subscription & { visible: boolean; onHide: () => void }

const textsUntil = (date: string | null) => [
  `Se você não quiser mesmo continuar, não poderá mais aproveitar os benefícios do Ovrana Dorer depois do dia ${date}. Mas até lá, você pode usar o serviço à vontade, sem que nada seja cobrado em seu cartão de crédito :)`,
  'Confirmando isso, você será direcionando para uma tela. É só seguir esses passos:',
  '1) diz pra gente o motivo do cancelamento.',
  '2) você vai precisar escolher uma forma de reembolso, mas, como não há nada a ser cobrado no seu cartão de crédito, nenhum reembolso será realizado, tá?',
]

const closing: ViewStyle = { alignSelf: 'flex-end', padding: 16 }
const cross: ImageStyle = { width: 20, height: 20, tintColor: red }
const title: TextStyle = { marginBottom: 20, fontSize: 22, lineHeight: 28, fontWeight: 'bold', color: '#333' }
const paragraph: TextStyle = { marginBottom: 16, fontSize: 16, lineHeight: 22, color: '#666' }

import type { ViewStyle } from 'react-native'
import { Image, Svg, Text, useTheme, View } from '../../../design_kit'
import { Sentence } from '../../shared/Sentence'
import { useConfiguration, useFeature } from '../../store/pageHooks'
import { useProduct } from '../../store/productHooks'
import type { DialogProps } from '../../shared/DialogProps'
import { InfoSheet } from '../../shared/InfoSheet'
import { giftOf } from './gifts'

/** The gift for customers who pick up a toy in a store. */
export function GiftSheet(dialog: DialogProps) {
  const configuration = useConfiguration()
  const isTitled = useFeature('showPickupStoreTitle')
  const { image, name } = giftOf(configuration, useProduct(dialog.productId)?.tags ?? []) ?? {}
  return (
    <InfoSheet name="Brinde" {...dialog}>
      {isTitled && <TodayBand />}
      <Text accessibilityRole="header" size="md" color="dark" strong>
        Ganhe um slime!
      </Text>
      <Sentence
        size="sm"
        textAlign="center"
        words={[
          `Comprando um brinquedo a partir de ${configuration.gift?.minPrice ?? ''} e escolhendo Pegue Na Loja Hoje, você ganha um Slime quando for pegar seu brinquedo na loja!`,
        ]}
      />
      <View style={box}>
        {image && <Image src={image} imageLabel={name} width={150} height={150} />}
        <Text textAlign="center" strong>
          {name}
        </Text>
      </View>
      <Text size="xxs" textAlign="center">
        *A disponibilidade do Slime vai depender do estoque da loja.
      </Text>
    </InfoSheet>
  )
}

function TodayBand() {
  const { color, brand } = useTheme()
  return (
    <View inline style={[band, { backgroundColor: color.primary[brand] }]}>
      <Svg image="icon-pickup-store" width={34} height={34} fill="white" />
      <Text accessibilityRole="header" size="xl" color="white" strong>
        Pegue na loja <Text style={{ color: '#ffe14d' }}>hoje</Text>
        <Text color="white" italic>
          !
        </Text>
      </Text>
    </View>
  )
}

const band: ViewStyle = { alignItems: 'center', justifyContent: 'center', gap: 10, padding: 12 }
const box: ViewStyle = {
  alignItems: 'center',
  gap: 10,
  padding: 15,
  borderWidth: 1,
  borderStyle: 'dashed',
  borderColor: '#999',
}

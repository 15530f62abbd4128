/*
 * Shows the import rules in a sheet: content published for this position and product, or a plain
 * text when there is none, then a slogan and a link to the full rules. The link's brand is fixed,
 * whichever brand is shown. `isAnswered` comes after the spread dialog props, so they can't
 * override it, while `name` comes before them and can be.
 */
import type { ViewStyle } from 'react-native'
import { Svg, Text, View } from '../../design_kit'
import { brandSite } from '../config/brandSite'
import { PublicationSlot } from '../publications/PublicationSlot'
import { link, Sentence } from '../shared/Sentence'
import type { DialogProps } from '../shared/DialogProps'
import { InfoSheet } from '../shared/InfoSheet'

/** How buying from abroad works. */
export const InternationalPurchaseSheet = (dialog: DialogProps) => (
  <InfoSheet name="Regras de importação" {...dialog} isAnswered>
    <PublicationSlot
      productId={dialog.productId}
      position="modal-internacional-purchase"
      onEmpty={<Text>Modal Compra Internacional</Text>}
    />
    <View inline style={line}>
      <Text color="dark" strong>
        importar nunca foi tão fácil
      </Text>
      <Svg image="icon-smile" width={20} height={22} fill="#666" />
    </View>
    <Sentence
      size="sm"
      textAlign="center"
      words={[
        link(
          '*Confira todas as regras sobre a Ovrana Mundo',
          brandSite('ovra', '/hotsite/omundo-comofunciona'),
        ),
      ]}
    />
  </InfoSheet>
)

const line: ViewStyle = { alignItems: 'center', justifyContent: 'center', gap: 6 }

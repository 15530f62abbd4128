import type { ViewStyle } from 'react-native'
import { getFullBrandName, Separator, Tab, Tabs, Text, View } from '../../design_kit'
import { isPickupStoreSeller, type InstallmentPlan, type OfferRecord } from '../../offers'
import { Sentence, strong } from '../shared/Sentence'
import { useConfiguration, useFeature } from '../store/pageHooks'
import { PlanTable } from './PlanTable'
import { bankSlipWords, interestNote, pixWords, walletWords } from './planTexts'

/** An offer's payment plans, with a tab for each payment method. */
export function InstallmentsContent({ offer }: { offer: OfferRecord }) {
  const configuration = useConfiguration()
  const hasWallet = useFeature('cashback')
  const hasPix = useFeature('pix')
  const { regularCard, brandCard } = configuration.paymentMethodsCode
  const isOfStores = isPickupStoreSeller({ configuration, seller: offer._embedded?.seller })
  const pix = offer.paymentOptions?.PIX?.installments?.[0]
  return (
    <Tabs justify={false} style={whole}>
      <Tab icon="icon-brand-card" heading={`Cartão ${getFullBrandName(configuration.brandNick)}`}>
        <CardInstallmentsTable offer={offer} card={brandCard} isBrandCard />
      </Tab>
      <Tab icon="icon-credit-card" heading="Cartão de Crédito">
        <CardInstallmentsTable offer={offer} card={regularCard} />
      </Tab>
      {!isOfStores && (
        <Tab icon="icon-bank-slip" heading="Boleto">
          <BankSlipPayment offer={offer} />
        </Tab>
      )}
      {hasWallet && (
        <Tab icon="icon-ivu" heading="Ivu">
          <IvuInstallments offer={offer} />
        </Tab>
      )}
      {hasPix && pix && !isOfStores && (
        <Tab icon="icon-pix" heading="Pix">
          <PixPayment plan={pix} />
        </Tab>
      )}
    </Tabs>
  )
}

function CardInstallmentsTable({ offer, card, isBrandCard = false }: CardInstallmentsTableProps) {
  const plans = offer.paymentOptions?.[card]?.installments ?? []
  const note = interestNote(plans, isBrandCard)
  return (
    <>
      <PlanTable plans={plans} />
      {note && <Note>{note}</Note>}
    </>
  )
}
type CardInstallmentsTableProps = { offer: OfferRecord; card: string; isBrandCard?: boolean }

const BankSlipPayment = ({ offer }: { offer: OfferRecord }) => (
  <View style={padded}>
    <Sentence size="sm" words={bankSlipWords(offer.paymentOptions?.BOLETO ?? undefined)} />
    <Separator />
    <Note>
      O boleto será gerado após a finalização de sua compra. Imprima e pague no banco ou pague pela internet
      utilizando o código de barras do boleto.
    </Note>
  </View>
)

function IvuInstallments({ offer }: { offer: OfferRecord }) {
  const words = walletWords(offer)
  return (
    <>
      {words && <Sentence size="sm" words={words} style={padded} />}
      <PlanTable plans={offer.paymentOptions?.BPAY?.installments} />
    </>
  )
}

const PixPayment = ({ plan }: { plan: InstallmentPlan }) => (
  <View style={[padded, paragraphs]}>
    <Sentence size="sm" words={pixWords(plan)} />
    <Sentence size="sm" words={pixNote} />
  </View>
)

const Note = ({ children }: { children: string }) => (
  <Text size="sm" textAlign="center" style={padded}>
    {children}
  </Text>
)

const pixNote = [
  'O pagamento é instantâneo e só pode ser à vista. Na etapa de finalização da compra, a gente explica direitinho como pagar com ',
  strong('Pix'),
  '.',
]

const whole: ViewStyle = { flex: 1, backgroundColor: 'white' }
const padded = { padding: 10 } as const
const paragraphs: ViewStyle = { gap: 10 }

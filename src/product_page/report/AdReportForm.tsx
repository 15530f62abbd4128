import { useState } from 'react'
import {
  Alert,
  Button,
  getTextTransform,
  Hint,
  Radio,
  RadioGroup,
  Text,
  TextField,
  Title,
  View,
} from '../../design_kit'
import { useAsCustomer } from '../customer/useAsCustomer'
import { useBrand } from '../store/pageHooks'
import { usePageState } from '../store/usePageState'
import { somethingWrong } from '../opinions/failureTexts'
import { postReport } from './postReport'
import { OrdersLink } from './OrdersLink'

const reasons = [
  { id: '2476', label: 'Ofensivo ou Discriminatório' },
  { id: '2805', label: 'Uma tentativa de fraude' },
  { id: '2806', label: 'Ilegal ou Ilícito' },
  { id: '2807', label: 'Perigoso ou Prejudicial à saúde' },
  { id: '2808', label: 'Inadequado ou Impróprio' },
  { id: '2809', label: 'Enganoso' },
  { id: '2810', label: 'Produto falsificado' },
  { id: '3736', label: 'Preço abusivo' },
]

/** The form to report an advertisement. */
export function AdReportForm({ productId }: { productId: string }) {
  const brand = useBrand()
  const inCase = (words: string) => getTextTransform(brand, words, true)
  const failure = usePageState(({ reportForm }) => reportForm.error)
  const [reportTypeId, setReason] = useState('')
  const [text, setText] = useState('')
  const [hasFaults, setFaults] = useState(false)
  const { isBusy, act } = useAsCustomer('report')
  const faultOf = (value: string) =>
    hasFaults && !value ? ({ variant: 'error', hint: 'Este campo é obrigatório' } as const) : {}

  function send() {
    if (!reportTypeId || !text) return setFaults(true)
    void act(
      ({ dispatch, isLoggedIn }) => isLoggedIn && dispatch(postReport(productId, { reportTypeId, text })),
    )
  }
  function choose(place: number) {
    setReason(reasons[place]?.id ?? '')
    setFaults(false)
  }
  const reasonFault = faultOf(reportTypeId)
  const question = inCase('Você acredita que o anúncio seja:')
  const details = inCase('Conte mais detalhes da denúncia:*')
  return (
    <View style={{ gap: 15 }}>
      <Title size="sm" spacing={null}>
        Olá!
      </Title>
      <Text>
        {inCase('Este')} espaço é <Text strong>exclusivo</Text> pra <Text strong>denunciar o anúncio</Text>.
        Em caso de problema com alguma compra já realizada, vá em <OrdersLink /> e fale com a gente.
      </Text>
      <Text size="xs">{question}</Text>
      <View>
        <RadioGroup accessibilityLabel={question} selectedIndex={null} onSelect={choose}>
          {reasons.map(({ id, label }) => (
            <Radio key={id} variant={reasonFault.variant}>
              <Text>{inCase(label)}</Text>
            </Radio>
          ))}
        </RadioGroup>
        {reasonFault.hint && <Hint variant="error">{reasonFault.hint}</Hint>}
      </View>
      <View style={{ gap: 5 }}>
        <Text strong>{details}</Text>
        <TextField
          accessibilityLabel={details}
          multiline
          numberOfLines={1}
          minLength={50}
          showMinLength
          placeholder={inCase('Escreva aqui por favor')}
          onChangeText={setText}
          onFocus={() => setFaults(false)}
          {...faultOf(text)}
        />
      </View>
      {Boolean(failure) && <Alert variant="error">{somethingWrong}</Alert>}
      <Button variant="primary" fullWidth value="Denunciar" loading={isBusy} onPress={send} />
    </View>
  )
}

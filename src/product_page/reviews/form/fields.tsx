import { Button, Hint, Label, Radio, RadioGroup, Text, TextField, View } from '../../../design_kit'
import type { ReviewForm } from './useReviewForm'

type FieldProps = { form: ReviewForm; label: string }

/** Whether the customer recommends the product. */
export function RecommendationField({ form, label }: FieldProps) {
  const { variant, hint } = form.faultOf('isrecommended')
  return (
    <View>
      <Label>{label}</Label>
      <RadioGroup
        accessibilityLabel={label}
        selectedIndex={null}
        onSelect={(place) => form.change({ IsRecommended: place === 0 })}
      >
        {['Sim', 'Não'].map((answer) => (
          <Radio key={answer} variant={variant}>
            <Text>{answer}</Text>
          </Radio>
        ))}
      </RadioGroup>
      {hint && <Hint variant="error">{hint}</Hint>}
    </View>
  )
}

export const TitleField = ({ form, label }: FieldProps) => (
  <View>
    <Label>{label}</Label>
    <TextField
      accessibilityLabel={label}
      maxLength={150}
      placeholder="Exemplo: Gostei muito do produto!"
      onChangeText={(Title) => form.change({ Title })}
      {...form.faultOf('title')}
    />
  </View>
)

export const OpinionField = ({ form, label }: FieldProps) => (
  <View>
    <Label>{label}</Label>
    <TextField
      accessibilityLabel={label}
      multiline
      minLength={form.minLength}
      showMinLength
      placeholder="Escreva aqui sobre o produto"
      onChangeText={(ReviewText) => form.change({ ReviewText })}
      variant={form.fields.isValidReviewLength ? 'default' : 'error'}
      hint={form.hint}
    />
  </View>
)

/** The button that sends the review, with the reason if it was rejected. */
export const SubmitArea = ({ form, onPress }: { form: ReviewForm; onPress: () => void }) => (
  <View style={{ gap: 10 }}>
    <Button variant="primary" fullWidth value="Avaliar" loading={form.isBusy} onPress={onPress} />
    {form.failure && <Hint variant="error">{form.failure}</Hint>}
    <Text size="xxs">
      * A sua avaliação pode ser publicada em nossos sites e ajudará outras pessoas na escolha de seus
      produtos.
    </Text>
  </View>
)

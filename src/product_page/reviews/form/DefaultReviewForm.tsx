import { getTextTransform, Hint, Label, Radio, RadioGroup, Text, Title, View } from '../../../design_kit'
import { Panel } from '../../shared/Panel'
import { useBrand } from '../../store/pageHooks'
import { useProduct } from '../../store/productHooks'
import { ProductSummaryHeader } from '../../title/ProductSummaryHeader'
import { OpinionField, RecommendationField, SubmitArea, TitleField } from './fields'
import { useReviewForm, type ReviewForm } from './useReviewForm'

/** The review form for all products except makeup. */
export function DefaultReviewForm({ productId }: { productId: string }) {
  const brand = useBrand()
  const product = useProduct(productId)
  const form = useReviewForm(productId, 50)
  return (
    <View>
      {product && (
        <Panel>
          <ProductSummaryHeader product={product} />
        </Panel>
      )}
      <Panel style={{ gap: 20 }}>
        <Title size="sm" spacing={null}>
          {getTextTransform(brand, 'Avalie este produto')}
        </Title>
        <GradeField form={form} />
        <RecommendationField form={form} label="Você recomenda esse produto? *" />
        <TitleField form={form} label="Título da avaliação *" />
        <OpinionField form={form} label="Escreva sua opinião *" />
        <SubmitArea form={form} onPress={form.submit} />
      </Panel>
    </View>
  )
}

const question = 'Sua avaliação para este produto: *'
const grades = ['Ruim', 'Regular', 'Bom', 'Ótimo', 'Excelente']

function GradeField({ form }: { form: ReviewForm }) {
  const { variant, hint } = form.faultOf('rating')
  return (
    <View>
      <Label>{question}</Label>
      <RadioGroup
        accessibilityLabel={question}
        selectedIndex={null}
        onSelect={(place) => form.change({ Rating: String(place + 1) })}
      >
        {grades.map((grade) => (
          <Radio key={grade} variant={variant}>
            <Text>{grade}</Text>
          </Radio>
        ))}
      </RadioGroup>
      {hint && <Hint variant="error">{hint}</Hint>}
    </View>
  )
}

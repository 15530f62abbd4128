import { useState } from 'react'
import type { ViewStyle } from 'react-native'
import { Hint, Separator, Svg, Text, Touchable, View } from '../../../design_kit'
import { Panel } from '../../shared/Panel'
import { useConfiguration, useFeature } from '../../store/pageHooks'
import { useBreadcrumb, useProduct } from '../../store/productHooks'
import { usePageState } from '../../store/usePageState'
import { ProductSummaryHeader } from '../../title/ProductSummaryHeader'
import { attributesOf } from '../reviewNumbers'
import { AttributeChips } from './AttributeChips'
import { OpinionField, RecommendationField, SubmitArea, TitleField } from './fields'
import { photoKeys, tickedKeys } from './makeupKeys'
import { ReviewPhotos } from './ReviewPhotos'
import { useReviewForm, type ReviewForm } from './useReviewForm'

/** The review form for makeup, with photos and attributes to select. */
export function ImageReviewForm({ productId }: { productId: string }) {
  const { makeup } = useConfiguration().squadAdditionalInfo
  const attributes = attributesOf(makeup, useBreadcrumb(productId))
  const product = useProduct(productId)
  const photos = usePageState(({ reviewForm }) => reviewForm.photos)
  const hasPhotos = useFeature('reviewUploadImages')
  const form = useReviewForm(productId, 5)
  const [ticked, setTicked] = useState<Readonly<Record<string, boolean>>>({})

  function submit() {
    const features = { ...Object.fromEntries(attributes.map(({ key }) => [key, false])), ...ticked }
    // The service also expects the form's state from before this tap, and whether the photo tips are open.
    const { formHandledOnce } = form.fields
    form.submit({
      formHandledOnce,
      features,
      showModal: false,
      ...photoKeys(photos),
      ...tickedKeys(features),
    })
  }
  return (
    <View>
      <Panel style={{ gap: 20 }}>
        {product && <ProductSummaryHeader product={product} />}
        <StarsField form={form} />
        <AttributeChips
          attributes={attributes}
          ticked={ticked}
          onPress={(key) => setTicked({ ...ticked, [key]: !ticked[key] })}
        />
        {hasPhotos && <ReviewPhotos />}
        <TitleField form={form} label="dê um titulo para sua resenha *" />
        <OpinionField form={form} label="escreva aqui com detalhes tudo que você achou *" />
        <RecommendationField form={form} label="você indica este produto? *" />
      </Panel>
      <Panel>
        <SubmitArea form={form} onPress={submit} />
      </Panel>
    </View>
  )
}

/** The text for each number of stars. The first one shows until a rating is chosen. */
const phrases = [
  'o que você achou deste produto?',
  'não gostei do produto',
  'não atendeu minhas expectativas',
  'achei o produto mais ou menos, poderia ser melhor',
  'gostei do produto',
  'amei o produto e compraria de novo',
]

function StarsField({ form }: { form: ReviewForm }) {
  const rating = Number(form.fields.Rating ?? 0)
  const { hint } = form.faultOf('rating')
  return (
    <View style={{ gap: 10 }}>
      <Text textAlign="center">{phrases[rating]}</Text>
      <View inline accessibilityRole="radiogroup" accessibilityLabel={phrases[0]} style={stars}>
        {[1, 2, 3, 4, 5].map((star) => (
          <Touchable
            key={star}
            accessibilityRole="radio"
            aria-checked={star === rating}
            accessibilityLabel={star === 1 ? '1 estrela' : `${star} estrelas`}
            onPress={() => form.change({ Rating: star })}
          >
            <Svg
              image="icon-rating-star"
              width={35}
              height={30}
              fill={star <= rating ? '#F2C831' : '#E1E1E1'}
            />
          </Touchable>
        ))}
      </View>
      <Separator spacing={null} />
      {hint && <Hint variant="error">{hint}</Hint>}
    </View>
  )
}

const stars: ViewStyle = { justifyContent: 'center', gap: 8 }

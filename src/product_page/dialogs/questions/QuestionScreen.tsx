/*
 * Starts two requests on opening, one for the question and one for the product page, and draws
 * from the store what they bring. Only the product page decides between the loading view, the
 * retry view and the content. The question has its own spinner above the panel, so the product can
 * show while the answers are still on their way.
 */
import { useEffect } from 'react'
import { Placeholder } from '../../../brand_views'
import { useLoad } from '../../../core/loading'
import { Loading, Separator, View, Wrapper } from '../../../design_kit'
import { PageLoading } from '../../sections/PageLoading'
import { QuestionBox } from '../../sections/questions/QuestionBox'
import { Panel } from '../../sections/shared/Panel'
import { fetchProductPage } from '../../store/actions/productPage'
import { fetchQuestion } from '../../store/actions/questions'
import type { RouteParams } from '../../store/navigation'
import { useQuestions } from '../../store/productHooks'
import { usePageDispatch } from '../../store/usePageState'
import { AskedProduct } from './AskedProduct'

/** One question with its answers, under the product that it is about. A link leads here. */
export function QuestionScreen({ params: { id, query } }: { params: RouteParams }) {
  // The query's productId wins over the path's id.
  const productId = query?.productId ?? id ?? ''
  const questionId = query?.questionId ?? ''
  const dispatch = usePageDispatch()
  // void makes the effect return undefined, since React would take another returned value for a
  // cleanup function.
  useEffect(() => void dispatch(fetchQuestion(productId, questionId)), [dispatch, productId, questionId])
  const { state, reload } = useLoad(productId, () => dispatch(fetchProductPage({ id: productId })))
  // Before the store knows the product's questions, this falls back to an empty list and no
  // spinner.
  const { results = [], isLoading } = useQuestions(productId) ?? {}
  if (state.status === 'loading') return <PageLoading />
  if (state.status === 'failed') return <Placeholder onRetry={reload} />
  return (
    <Wrapper>
      <View>
        {isLoading && <Loading size="lg" />}
        <Panel style={{ gap: 15 }}>
          <AskedProduct productId={productId} />
          <Separator spacing={null} />
          {results.map((question) => (
            <QuestionBox key={question.id} productId={productId} question={question} />
          ))}
        </Panel>
      </View>
    </Wrapper>
  )
}

import { useEffect } from 'react'
import { Loading, Separator, Wrapper } from '../../design_kit'
import { Panel } from '../shared/Panel'
import { RetryNotice } from '../shared/RetryNotice'
import type { RouteParams } from '../store/navigation'
import { useQuestions } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'
import { LoadedProduct } from '../loading/LoadedProduct'
import { QuestionBox } from './QuestionBox'
import { fetchQuestion } from './questions'
import { AskedProduct } from './AskedProduct'

/** One question with its answers, below the product that it is about. Opened by links. */
export function QuestionScreen({ params: { id, query } }: { params: RouteParams }) {
  const productId = query?.productId ?? id ?? ''
  const questionId = query?.questionId ?? ''
  const dispatch = usePageDispatch()
  useEffect(() => void dispatch(fetchQuestion(productId, questionId)), [dispatch, productId, questionId])
  const { results = [], isLoading, error } = useQuestions(productId) ?? {}
  return (
    <LoadedProduct productId={productId}>
      <Wrapper>
        {isLoading && <Loading size="lg" />}
        <Panel style={{ gap: 15 }}>
          <AskedProduct productId={productId} />
          <Separator spacing={null} />
          {Boolean(error) && (
            <RetryNotice onRetry={() => void dispatch(fetchQuestion(productId, questionId))}>
              Não foi possível carregar a pergunta.
            </RetryNotice>
          )}
          {results.map((question) => (
            <QuestionBox key={question.id} productId={productId} question={question} />
          ))}
        </Panel>
      </Wrapper>
    </LoadedProduct>
  )
}

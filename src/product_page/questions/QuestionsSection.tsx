import { useEffect } from 'react'
import { Alert, Separator, Title } from '../../design_kit'
import { useConfiguration, useCookie } from '../store/pageHooks'
import { useBreadcrumb, useCustomerQuestions, useMainOffer, useQuestions } from '../store/productHooks'
import { usePageDispatch, usePageState } from '../store/usePageState'
import { Panel } from '../shared/Panel'
import { fetchCustomerQuestions, fetchQuestions } from './questions'
import { hasQuestions } from './hasQuestions'
import { MoreQuestionsLink } from './MoreQuestionsLink'
import { QuestionAskForm } from './QuestionAskForm'
import { QuestionBox } from './QuestionBox'

/** Questions about the product with their answers, and a form for new ones. */
export function QuestionsSection({ productId }: { productId: string }) {
  const { isInternational } = useMainOffer(productId)
  const isShown = hasQuestions(useConfiguration(), useBreadcrumb(productId), isInternational)
  return isShown ? <Questions productId={productId} /> : null
}

function Questions({ productId }: { productId: string }) {
  const dispatch = usePageDispatch()
  const customerId = useCookie('customer.id')
  useEffect(() => void dispatch(fetchQuestions(productId)), [dispatch, productId])
  useEffect(() => {
    if (customerId) void dispatch(fetchCustomerQuestions(productId))
  }, [dispatch, productId, customerId])
  const isSent = usePageState(({ questionForm }) => questionForm.data.id === productId)
  return (
    <Panel style={{ gap: 15 }}>
      <QuestionAskForm productId={productId} />
      {isSent && (
        <Alert variant="success" title="Sua pergunta foi enviada com sucesso!">
          Responderemos o mais rápido possível. Obrigada :)
        </Alert>
      )}
      <OwnQuestions productId={productId} />
      <AnsweredQuestions productId={productId} />
    </Panel>
  )
}

function OwnQuestions({ productId }: { productId: string }) {
  const { results = [] } = useCustomerQuestions(productId) ?? {}
  if (!results.length) return null
  return (
    <>
      <Separator spacing={null} />
      <Title size="sm" spacing={null}>
        Suas últimas perguntas
      </Title>
      {results.map((question) => (
        <QuestionBox key={question.id} productId={productId} question={question} isOwn />
      ))}
    </>
  )
}

function AnsweredQuestions({ productId }: { productId: string }) {
  const { results = [], totalResults = results.length } = useQuestions(productId) ?? {}
  if (!results.length) return null
  return (
    <>
      <Separator spacing={null} />
      <Title size="sm" spacing={null}>
        {`${totalResults} ${totalResults > 1 ? 'perguntas' : 'pergunta'} sobre este produto`}
      </Title>
      {results.slice(0, 3).map((question) => (
        <QuestionBox key={question.id} productId={productId} question={question} />
      ))}
      {totalResults > 3 && <MoreQuestionsLink productId={productId} />}
    </>
  )
}

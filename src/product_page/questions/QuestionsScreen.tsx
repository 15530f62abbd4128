import { useEffect, useEffectEvent } from 'react'
import type { ViewStyle } from 'react-native'
import { Placeholder, tellRefusedStep } from '../../brand_views'
import { Button, Text, View, Wrapper } from '../../design_kit'
import { PageLoading } from '../loading/PageLoading'
import { Panel } from '../shared/Panel'
import { whateverComes } from '../store/calls/ask'
import type { RouteParams } from '../store/navigation'
import { useQuestions } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'
import { QuestionBox } from './QuestionBox'
import { fetchMoreQuestions, fetchQuestions } from './questions'

/** All answered questions about a product, loaded page by page. */
export function QuestionsScreen({ params: { id = '' } }: { params: RouteParams }) {
  const dispatch = usePageDispatch()
  const { results = [], offset, totalResults = 0, isLoading, error } = useQuestions(id) ?? {}
  const loadMore = () => dispatch(fetchMoreQuestions(id))
  const loadFirst = () => void dispatch(fetchQuestions(id))
  const start = useEffectEvent(() => {
    // When a link opens this screen, the product's page hasn't loaded the questions.
    if (!results.length) loadFirst()
    // If the offset is counted from 1, the second page is loaded at once.
    else if (offset === 1) void whateverComes(loadMore())
  })
  useEffect(() => start(), [])
  if (!results.length && error) return <Placeholder onRetry={loadFirst} />
  if (!results.length && isLoading !== false) return <PageLoading />
  if (!results.length)
    return (
      <Text textAlign="center" spacingTop="lg">
        Ninguém perguntou sobre este produto ainda.
      </Text>
    )
  return (
    <Wrapper>
      <View>
        <Panel style={list}>
          {results.map((question) => (
            <QuestionBox key={question.id} productId={id} question={question} />
          ))}
          {results.length < totalResults && (
            <Button
              value="Ver mais perguntas"
              loading={isLoading}
              onPress={() => loadMore().catch(tellRefusedStep)}
            />
          )}
        </Panel>
      </View>
    </Wrapper>
  )
}

const list: ViewStyle = { gap: 15 }

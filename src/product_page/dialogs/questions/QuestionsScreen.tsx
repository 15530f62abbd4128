/*
 * Draws the questions the store already holds for a product and asks for more on a press. It shows
 * nothing while that list is empty.
 */
import { useEffect, useEffectEvent } from 'react'
import type { ViewStyle } from 'react-native'
import { Button, View, Wrapper } from '../../../design_kit'
import { QuestionBox } from '../../sections/questions/QuestionBox'
import { Panel } from '../../sections/shared/Panel'
import { fetchMoreQuestions } from '../../store/actions/questions'
import { whateverComes } from '../../store/calls/ask'
import type { RouteParams } from '../../store/navigation'
import { useQuestions } from '../../store/productHooks'
import { usePageDispatch } from '../../store/usePageState'

/** All answered questions about a product, page after page. */
export function QuestionsScreen({ params: { id = '' } }: { params: RouteParams }) {
  const dispatch = usePageDispatch()
  const { results = [], offset, totalResults = 0, isLoading } = useQuestions(id) ?? {}
  const loadMore = () => void whateverComes(dispatch(fetchMoreQuestions(id)))
  // A list that is counted from 1 comes with its second page.
  const loadSecond = useEffectEvent(() => offset === 1 && loadMore())
  useEffect(() => void loadSecond(), [])
  if (!results.length) return null
  return (
    <Wrapper>
      <View>
        <Panel style={list}>
          {results.map((question) => (
            <QuestionBox key={question.id} productId={id} question={question} />
          ))}
          {results.length < totalResults && (
            <Button value="Ver mais perguntas" loading={isLoading} onPress={loadMore} />
          )}
        </Panel>
      </View>
    </Wrapper>
  )
}

const list: ViewStyle = { gap: 15 }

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
  const { results = [], totalResults = 0, isLoading } = useQuestions(id) ?? {}
  if (!results.length) return null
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
              onPress={() => void whateverComes(dispatch(fetchMoreQuestions(id)))}
            />
          )}
        </Panel>
      </View>
    </Wrapper>
  )
}

const list: ViewStyle = { gap: 15 }

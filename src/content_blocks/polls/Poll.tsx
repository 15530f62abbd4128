/*
 * Draws a poll and reports what the customer does with it. The chosen answer lives with the
 * caller; the state kept here is the text of the free field. A radio is checked when its text
 * equals `answer`, so nothing else records which one was pressed. Choices and typing go out
 * through onChangeAnswer, and the button calls onSubmit without an argument, because the caller
 * already holds the answer.
 */
import { useRef, useState } from 'react'
import { TextInput, View, type TextStyle, type ViewStyle } from 'react-native'
import { brandFont } from '../../brand_views'
import { Button, Radio, Text } from '../../design_kit'
import { ZembaTitle } from '../text/ZembaTitle'
import type { PollQuestion } from './readQuestion'

/** A question, its choices, maybe with one in the customer's own words, and the button that sends the answer. */
export function Poll({ poll, answer, theme, onChangeAnswer, onSubmit }: PollProps) {
  const [other, setOther] = useState('')
  const field = useRef<TextInput>(null)
  // Typing also chooses the free answer, since the field and `answer` then hold the same text.
  // Emptying the field makes the answer empty, which disables the button.
  function write(text: string) {
    setOther(text)
    onChangeAnswer(text)
  }
  function send() {
    setOther('')
    onSubmit()
  }
  return (
    <View>
      <ZembaTitle theme={theme}>{poll.question}</ZembaTitle>
      <View role="radiogroup" style={box}>
        {poll.options.map((option, index) => (
          <Radio key={index} checked={answer === option} onPress={() => onChangeAnswer(option)}>
            <Text color="dark">{option}</Text>
          </Radio>
        ))}
        {poll.takesOther && (
          <View style={row}>
            <Radio
              accessibilityLabel="Outro"
              checked={other !== '' && answer === other}
              onPress={() => {
                // With an empty field this sets the answer to '', so any other choice is dropped
                // and the button waits until something is typed. The radio stays unchecked
                // meanwhile: its test for '' is needed because both texts are empty at the start
                // and would count as equal.
                onChangeAnswer(other)
                if (!other) field.current?.focus()
              }}
            />
            <TextInput
              accessibilityLabel="Outra resposta"
              ref={field}
              allowFontScaling={false}
              underlineColorAndroid="transparent"
              placeholder=" Outro"
              placeholderTextColor="#767676"
              value={other}
              onChangeText={write}
              style={[brandFont(), input]}
            />
          </View>
        )}
        <Button
          variant="primary"
          value="enviar"
          disabled={!answer}
          onPress={send}
          style={{ marginTop: 12 }}
        />
      </View>
    </View>
  )
}
type PollProps = {
  poll: PollQuestion
  answer: string
  /** "black" on dark pages. */
  theme?: string
  onChangeAnswer: (answer: string) => void
  onSubmit: () => void
}

const box: ViewStyle = { padding: 12, borderRadius: 4, backgroundColor: 'white' }
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center' }
const input: TextStyle = {
  flex: 1,
  minWidth: 0,
  height: 40,
  paddingHorizontal: 8,
  borderWidth: 1,
  borderRadius: 5,
  borderColor: 'silver',
  color: '#333',
}

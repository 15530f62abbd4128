/*
 * Draws a result from its published texts, leaving out the picture, lead-in, description and call
 * to action where they are missing, while the title, the restart and the share button stay. Each
 * press reports to analytics before it acts: it opens the link, starts over or shares. The blocks
 * published under the result follow below the box.
 */
import { Image, View, type ViewStyle } from 'react-native'
import { textsOf } from '../../../content_engine'
import { useConfig } from '../../../core/config'
import { orElse } from '../../../core/failures'
import { useOpener } from '../../../core/links'
import { Button, Svg, Text, Touchable } from '../../../design_kit'
import { shareText } from '../../../platform/share'
import { ZembaTitle } from '../../text/ZembaTitle'
import { ReadMoreText } from './ReadMoreText'
import { ResultBlocks } from './ResultBlocks'
import type { ResultProps } from './ResultProps'

/** A result with a picture, a story of its own, somewhere to go and something to share. */
export function RichResult({ block, page, tell, onRestart }: ResultProps) {
  const { imageApp, beforeTitleText, titleText, description, ...more } = textsOf(block)
  // The link falls back to an empty text, so opening and sharing get a string even where none was
  // published.
  const { callToAction, linkUrl: link = '', shareMessage } = more
  const open = useOpener(useConfig('hotsite'))
  function share() {
    // Told on the press, before the share sheet, so it counts the wish to share and not a
    // completed share.
    tell('SHARE')
    // Missing parts drop out along with the blank line between them: "Veja só" and
    // "categoria/livros" are joined by one, while a link without a message goes alone.
    const message = [shareMessage, link].filter(Boolean).join('\n\n')
    return orElse('Wizard share error', undefined, () => shareText(message))
  }
  return (
    <View>
      {imageApp && <Image source={{ uri: imageApp }} style={{ width: '100%', height: 265 }} />}
      <View style={box}>
        {beforeTitleText && (
          <Text size="xs" style={{ color: 'black', paddingHorizontal: 12 }}>
            {beforeTitleText}
          </Text>
        )}
        <ZembaTitle>{titleText}</ZembaTitle>
        <View style={words}>
          {description && <ReadMoreText>{description}</ReadMoreText>}
          <View style={buttons}>
            {callToAction && (
              <Button
                size="sm"
                variant="primary"
                value={callToAction}
                onPress={() => {
                  tell('CTA')
                  open({ link })
                }}
              />
            )}
            <Button
              size="sm"
              variant="default"
              value="refazer o quiz"
              onPress={() => {
                tell('RESET')
                onRestart()
              }}
            />
          </View>
        </View>
        <Touchable accessibilityLabel="Compartilhar" onPress={share} style={corner}>
          <Svg image="icon-share" width={20} height={20} />
        </Touchable>
      </View>
      <ResultBlocks block={block} page={page} />
    </View>
  )
}

/**
 * The right padding and the 12 of `words` end the description and buttons 56 from the edge, clear
 * of the share button, which reaches 8 + 40 = 48.
 */
const box: ViewStyle = { paddingTop: 12, paddingRight: 44, backgroundColor: 'white' }
const words: ViewStyle = { paddingHorizontal: 12 }
const buttons: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingVertical: 12 }
/**
 * Out of the flow, so it keeps its corner however long the texts are; the radius of half its size
 * makes it round.
 */
const corner: ViewStyle = {
  position: 'absolute',
  top: 8,
  right: 8,
  width: 40,
  height: 40,
  borderRadius: 20,
  alignItems: 'center',
  justifyContent: 'center',
}

/*
 * Holds the typed code, while its owner does the checking and answers through props. A whole code
 * goes out by `onComplete`; the owner then sets `loadingZipcodeSearch`, which puts a spinner in
 * the field's place, and later a result, whose `info` replaces both with a button. A press goes
 * out by `onPress` and empties the code for the next search.
 */
import { useState } from 'react'
import { Keyboard, View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { isWholeCep, typeCep } from '../../offers'
import { LoadingSpinner, Text } from '../../brand_views'
import { PublicationLabel, type BlockProps } from '../../content_engine'
import { ContentButton } from '../media/ContentButton'
import { CepField } from './CepField'

/** Asks for a postal code and shows what the screen found out about it. */
export function ZipcodeSearch(props: ZipcodeSearchProps) {
  const { hotsite, configs, backgroundColor, loadingZipcodeSearch, zipcodeSearchResult, canBePrime } = props
  const { placeholderText, placeholderTextColor, titleColor, zipcodeTextColor, onComplete, onPress } = props
  // Kept here even while the field is hidden, as `press` still needs the code that was checked.
  const [zipcode, setZipcode] = useState('')
  // The fallback also covers null, which a default in the destructuring would let through.
  const { message, backButtonTitle, doneButtonTitle = '', info } = zipcodeSearchResult ?? {}

  function change(typed: string) {
    // Gets the text before as well as the new one, and its result is what the field shows, not the
    // raw input.
    const text = typeCep(typed, zipcode)
    setZipcode(text)
    // The text is stored first, so an unfinished code still shows. Only a whole code that differs
    // from the last text goes on: "0131010" stays quiet, "01310-100" is told, and the same text
    // again is not.
    if (text === zipcode || !isWholeCep(text)) return
    Keyboard.dismiss()
    onComplete?.(text)
  }
  function press(kind: Kind) {
    // Drops presses during a check and those without a whole code, even if a result is still
    // showing its buttons.
    if (loadingZipcodeSearch || !isWholeCep(zipcode)) return
    onPress?.(kind)
    // Emptied after the owner was told, so a second press has no whole code and does nothing.
    setZipcode('')
  }
  const size = { fontSize: BrandManager.font.size.lg }
  // Shared by two buttons that can show together: with `info` and `canBePrime` the back button
  // says "back" and the done button "prime". Without `canBePrime` the back button is gone and the
  // done button itself says "back".
  const button = (title: string, kind: Kind) => (
    <ContentButton
      title={title}
      onPress={() => press(kind)}
      backgroundColor={BrandManager.colors.primary}
      titleStyle={size}
      shadow
      style={buttonBox}
    />
  )
  return (
    <>
      <PublicationLabel configs={configs} publication={hotsite} />
      <View style={[box, { backgroundColor }]}>
        {Boolean(message) && (
          <Text style={[messageText, size, titleColor ? { color: titleColor } : undefined]}>{message}</Text>
        )}
        {!info && loadingZipcodeSearch && (
          <View style={{ height: 44 }}>
            <LoadingSpinner size="small" />
          </View>
        )}
        {!info && !loadingZipcodeSearch && (
          <CepField
            value={zipcode}
            onChange={change}
            placeholder={placeholderText}
            placeholderColor={placeholderTextColor}
            color={zipcodeTextColor}
          />
        )}
        {backButtonTitle && canBePrime && button(backButtonTitle, 'back')}
        {Boolean(info) && button(doneButtonTitle, canBePrime ? 'prime' : 'back')}
      </View>
    </>
  )
}
/**
 * What a press asks of the owner: another code, or to go on with the subscription.
 */
type Kind = 'back' | 'prime'
export type ZipcodeSearchProps = Pick<BlockProps, 'configs'> & {
  hotsite?: BlockProps['publicationData']
  placeholderText?: string
  placeholderTextColor?: string
  backgroundColor?: string
  titleColor?: string
  zipcodeTextColor?: string
  /** Whether the screen is checking a code. */
  loadingZipcodeSearch?: boolean
  /** What the check found; `info` is there once a code was checked. */
  zipcodeSearchResult?: {
    message?: string
    backButtonTitle?: string
    doneButtonTitle?: string
    info?: unknown
  } | null
  /** Whether the subscription exists at the checked code. */
  canBePrime?: boolean
  onComplete?: (zipcode: string) => void
  onPress?: (kind: Kind) => void
}

const box: ViewStyle = { alignItems: 'center', margin: 12, marginBottom: 0, padding: 10, borderRadius: 6 }
const messageText: TextStyle = { marginBottom: 10, fontWeight: 'bold', textAlign: 'center' }
const buttonBox: ViewStyle = { width: '80%', height: 30, marginTop: 10 }

/*
 * Picks a picture and a timer out of the component's children and draws the picture as a banner
 * above the timer. The page's settings are passed on to the timer, with the width reduced by the
 * padding of its box.
 */
import { View, type ViewStyle } from 'react-native'
import { drawPublished, pageOf, within, type BlockProps } from '../../content_engine'
import { Banner } from './banner/Banner'

/** A published picture over the countdown to the end of its offer. */
export function ZembaBannerTimer(props: BlockProps) {
  const { publicationData, componentData, margins, configs, onPress, theme, width } = props
  const children = (componentData?.children ?? []).filter(Boolean)
  // Where several children fit, the last one counts. Both kinds must be there, or nothing is
  // drawn.
  const picture = children.findLast(({ type }) => type === 'zemba-image')
  const timer = children.findLast(({ type }) => type === 'zemba-timer' || type === 'circular-timer')
  if (!picture || !timer) return null
  return (
    <View style={{ flex: 1, marginHorizontal: margins?.horizontal, marginBottom: margins?.bottom ?? 0 }}>
      <Banner item={picture} hotsite={publicationData} configs={configs} onPress={() => onPress?.(picture)} />
      <View style={[countdown, { backgroundColor: theme === 'black' ? '#222' : 'white' }]}>
        {drawPublished(timer, { ...within(pageOf(props), 'section'), width: width && width - 2 * padding })}
      </View>
    </View>
  )
}

/**
 * Used for the box and for the timer's width alike: 360 leaves 360 - 2 * 8 = 344.
 */
const padding = 8
const countdown: ViewStyle = { marginTop: 8, padding, alignItems: 'center' }

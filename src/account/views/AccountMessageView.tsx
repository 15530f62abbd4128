/*
 * Shows a picture, a title, a text and sometimes a button in a scrollable area, with wording about
 * a lost connection where the caller gives none. The picture sits in a wrapper that springs once
 * on mounting. A press goes through useRetry, which gets the caller's callback together with a
 * check that somebody is there to load for.
 */
import { useEffect, useState, type ReactNode } from 'react'
import { Animated, ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { hasCustomer, useRetry } from '../../core/session'
import { Svg } from '../../design_kit'
import { motion } from '../../platform/motion'
import { AccountEnvironment } from '../session/AccountEnvironment'
import { BrandText } from '../text/BrandText'
import { AccountButton } from './AccountButton'

/** A message in place of a screen's content. By default it says that loading has failed. */
export function AccountMessageView(props: AccountMessageViewProps) {
  // The defaults step in for a prop that is left out or undefined, while an empty string is kept
  // as it is.
  const {
    typeMessage = 'ERROR',
    title = 'Falha na Conexão',
    description = failed,
    onPressButton,
    isLoading,
  } = props
  const retry = useRetry(onPressButton, isSomebodys)
  // The button appears when there is a callback or when isLoading is given at all. False counts as
  // given, so the button doesn't vanish between two attempts.
  return (
    <View style={[area, { backgroundColor: BrandManager.colors.primary_dark }]}>
      <ScrollView style={ground} contentContainerStyle={panel}>
        <Wobble>
          <Svg image={pictures[typeMessage]} width={140} height={140} fill="primary" />
        </Wobble>
        <BrandText accessibilityRole="header" content={title} fontType="bold" style={heading} />
        <BrandText content={description} style={body} />
        {(onPressButton || isLoading !== undefined) && (
          <AccountButton label="tentar novamente" isBusy={isLoading} onPress={retry} style={button} />
        )}
      </ScrollView>
    </View>
  )
}
type AccountMessageViewProps = {
  typeMessage?: keyof typeof pictures
  title?: string
  description?: string
  onPressButton?: () => void
  isLoading?: boolean
}

/** The test mode has a customer of its own, so nobody needs to log in. */
const isSomebodys = async () => AccountEnvironment.isHomolog || hasCustomer()

/**
 * The keys are the values typeMessage accepts, so a new kind of message starts with an entry here.
 */
const pictures = {
  ERROR: 'icon-error-connection',
  LOGIN: 'icon-profile',
  VOUCHER: 'icon-offer-discount',
  WARNING: 'icon-alert-warning-circle',
}

/** Shakes its content once. */
function Wobble({ children }: { children: ReactNode }) {
  const [swing] = useState(() => new Animated.Value(1))
  useEffect(() => {
    const spring = (toValue: number, bounciness: number) =>
      Animated.spring(swing, { toValue, speed: 5, bounciness, ...motion })
    // Shrinks to 0.95 with a small bounce, then grows to 1.1 with a strong one, and stays at that
    // size.
    const shake = Animated.sequence([spring(0.95, 7), spring(1.1, 70)])
    shake.start()
    return () => shake.stop()
  }, [swing])
  // The scale drives the angle too: -5deg at the start (1), 5deg at 0.95, then through -5deg and
  // 5deg to 0deg at 1.1. The clamp keeps the picture upright while the spring overshoots 1.1.
  const rotate = swing.interpolate({
    inputRange: [0.95, 1, 1.05, 1.1],
    outputRange: ['5deg', '-5deg', '5deg', '0deg'],
    extrapolate: 'clamp',
  })
  return <Animated.View style={{ transform: [{ scale: swing }, { rotate }] }}>{children}</Animated.View>
}

const failed =
  'Não foi possível carregar as informações.\nVerifique sua conexão com a internet e tente novamente.'
const area: ViewStyle = { flex: 1 }
const ground: ViewStyle = { backgroundColor: '#ededed' }
/** Centred, but grows with a text that needs more than the screen. */
const panel: ViewStyle = { flexGrow: 1, padding: 24, alignItems: 'center', justifyContent: 'center' }
const heading: TextStyle = { marginTop: 32, fontSize: 24, color: '#000', textAlign: 'center' }
const body: TextStyle = { marginTop: 12, fontSize: 16, lineHeight: 22, color: '#555', textAlign: 'center' }
const button: ViewStyle = { marginTop: 28, minWidth: 220 }

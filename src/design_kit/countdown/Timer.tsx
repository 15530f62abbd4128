import { Text as PlatformText } from 'react-native'
import { useCountdown } from '../../core/timing'
import { useTheme } from '../theme/theme'
import { BoxedTime } from './BoxedTime'
import { compactTime } from './compactTime'
import type { LayoutProps, TimerProps } from './TimerProps'
import { TimeRings } from './TimeRings'

/** A countdown to an end such as "31/12/2026 23:59:59". It shows from its first second on. */
export function Timer({ timeLeft, theme: given, variant = 'default', ...props }: TimerProps) {
  const theme = useTheme(given)
  const left = useCountdown(timeLeft)
  if (!timeLeft || !left) return null
  const Layout = layouts[variant] ?? CompactTime
  return <Layout {...props} theme={theme} left={left} />
}

/** Text without a look of its own: within a caller's text it flows on in the same size and colour. */
function CompactTime({ theme, left, format, style, ...props }: LayoutProps) {
  return (
    <PlatformText allowFontScaling={false} {...props} style={[{ textAlign: 'center' }, style]}>
      {compactTime(left, theme.looks.namedTime[theme.brand], format)}
    </PlatformText>
  )
}

const layouts = { default: CompactTime, primary: BoxedTime, circular: TimeRings }

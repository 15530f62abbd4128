import type { ViewProps } from 'react-native'
import type { CountdownParts } from '../../core/timing'
import type { DesignTheme, Theme } from '../theme/theme'
import type { TimeFormat } from './compactTime'

export type TimerProps = ViewProps & {
  timeLeft?: string | null
  variant?: 'default' | 'primary' | 'circular'
  theme?: DesignTheme
  /** Of the default layout. */
  format?: TimeFormat
  /** Above the boxes or the rings. */
  label?: string
  /** Of the rings, like all that follows. */
  size?: 'sm' | 'md' | 'lg'
  progressColor?: string
  backgroundColor?: string
  fontColor?: string
  showUnitBelow?: boolean
}
/** What each layout of a countdown draws. */
export type LayoutProps = Omit<TimerProps, 'timeLeft' | 'theme'> & { theme: Theme; left: CountdownParts }

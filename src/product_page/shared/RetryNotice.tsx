import type { StyleProp, ViewStyle } from 'react-native'
import { Alert, Link } from '../../design_kit'

/** Warns that something failed to load, with a link to retry. */
export const RetryNotice = ({ children, onRetry, style }: RetryNoticeProps) => (
  <Alert variant="warning" style={style}>
    {children} <Link onPress={onRetry}>Tentar novamente</Link>
  </Alert>
)
type RetryNoticeProps = { children: string; onRetry: () => void; style?: StyleProp<ViewStyle> }

import { View as PlatformView, type ViewProps as PlatformProps } from 'react-native'

/** A box that lays its children out in a column, or in a row when `inline`. */
export function View({ inline, style, ...props }: ViewProps) {
  return <PlatformView {...props} style={[{ flexDirection: inline ? 'row' : 'column' }, style]} />
}
export type ViewProps = PlatformProps & { inline?: boolean }

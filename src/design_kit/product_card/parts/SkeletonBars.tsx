import { View } from 'react-native'

/** Stands in for the texts of a card that still loads. */
export function SkeletonBars() {
  return (
    <>
      {(['95%', '40%', '80%'] as const).map((width) => (
        <View key={width} style={{ width, height: 20, marginBottom: 5, backgroundColor: '#eee' }} />
      ))}
    </>
  )
}

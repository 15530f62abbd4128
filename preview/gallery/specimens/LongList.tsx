/*
 * Shows a list that reloads when pulled down, with a timer in place of a request.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { LongList, Text } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

function Deliveries() {
  const [count, setCount] = useState(20)
  const [isLoading, setLoading] = useState(false)
  // After 1.5 seconds one more delivery exists. Numbers run downwards from count, so 21 appears on
  // top while the older rows keep their keys.
  function loadAnew() {
    setLoading(true)
    setTimeout(() => {
      setLoading(false)
      setCount(count + 1)
    }, 1500)
  }
  return (
    <View style={{ height: 240 }}>
      <LongList
        data={Array.from({ length: count }, (_, place) => count - place)}
        keyExtractor={String}
        renderItem={({ item }) => <Text style={{ padding: 12 }}>Entrega {item}</Text>}
        refreshing={isLoading}
        onRefresh={loadAnew}
      />
    </View>
  )
}

export const specimens: Specimens = {
  'loads anew when it is pulled down': <Deliveries />,
}

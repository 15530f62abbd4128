import { createContext, use, useState, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

type Field = { focus: () => void }

/** The keyboard's return key moves the focus from each field in it to the next one. */
export function Form({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const [order] = useState(fieldOrder)
  return (
    <FieldOrder value={order}>
      <View style={style}>{children}</View>
    </FieldOrder>
  )
}

/** The fields of a form, in the order in which they appeared. */
function fieldOrder() {
  const fields: Field[] = []
  return {
    join(field: Field) {
      fields.push(field)
      return () => void fields.splice(fields.indexOf(field), 1)
    },
    next: (field: Field) => fields[fields.indexOf(field) + 1],
  }
}
const FieldOrder = createContext<ReturnType<typeof fieldOrder> | undefined>(undefined)
export const useFieldOrder = () => use(FieldOrder)

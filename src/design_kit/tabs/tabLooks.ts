import type { ViewStyle } from 'react-native'

type TabLook = {
  bar?: ViewStyle
  /** The pressable area of a heading. While its tab is open, its border takes the brand's colour. */
  area: ViewStyle
  heading: ViewStyle
  titleSize: number
  pane?: ViewStyle
}

const rule: ViewStyle = { borderBottomWidth: 1, borderBottomColor: '#ddd' }
const underlined: ViewStyle = { borderBottomWidth: 2, borderColor: 'transparent' }
const plain: TabLook = { area: underlined, heading: { minHeight: 48 }, titleSize: 14 }

const looks = new Map<string, TabLook>([
  ['default', { ...plain, bar: rule, heading: { minHeight: 65 } }],
  ['inline', { ...plain, bar: rule }],
  [
    'secondary',
    {
      area: { ...underlined, maxWidth: '50%' },
      heading: { minHeight: 60, maxWidth: 180 },
      titleSize: 16,
      pane: { borderWidth: 1, borderColor: '#ddd' },
    },
  ],
  [
    'terciary',
    {
      bar: { paddingHorizontal: 18 },
      area: {
        marginVertical: 4,
        marginHorizontal: 2,
        paddingBottom: 2,
        borderWidth: 1,
        borderColor: '#ccc',
        borderRadius: 4,
        backgroundColor: 'white',
        overflow: 'hidden',
      },
      heading: { width: 75, height: 74, alignItems: 'flex-end' },
      titleSize: 20,
    },
  ],
])

/** How tabs of a variant look; a name outside the list has the plain underline alone. */
export const tabLook = (variant: string) => looks.get(variant) ?? plain

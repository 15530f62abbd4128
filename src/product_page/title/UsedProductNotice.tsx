/*
 * Shows a framed notice with a stripe in the shop's main colour, the brand's wording and a link
 * that names the dialog with more details. On iOS an arrow is added at the top edge.
 */
import type { ViewStyle } from 'react-native'
import type { BrandKey } from '../../core/brand'
import { Text, View } from '../../design_kit'
import { osName } from '../../platform/os'
import { useConfiguration } from '../store/pageHooks'
import { MoreLink } from '../shared/MoreLink'

/** Tells what to expect of a used product. */
export function UsedProductNotice() {
  const { brandNick, mainColor } = useConfiguration()
  const { start, rest } = notices[brandNick]
  return (
    <View inline style={frame}>
      {osName === 'ios' && <View style={tip} />}
      <View style={{ width: 5, backgroundColor: mainColor }} />
      <Text size="xs" color="dark" style={words}>
        <Text size="xs" color="dark" strong>
          {start}
        </Text>
        {rest} <MoreLink dialog="modal-product-used">Saiba mais</MoreLink>
      </Text>
    </View>
  )
}

/**
 * `start` ends with a space because JSX drops the line break between the bold part and `rest`;
 * without it the words would run together.
 */
const wordsOf = (shop: string) => ({
  start: 'Produto usado ',
  rest: `que pode ter marcas ou sinais de uso. O ${shop} garante que ele tá em boas condições.`,
})
/**
 * The `Record` type makes a brand without a notice a type error, so the lookup by `brandNick`
 * needs no fallback.
 */
const notices: Record<BrandKey, ReturnType<typeof wordsOf>> = {
  ovra: {
    start: 'Usado: ',
    rest: 'este produto pode ter pequenas marcas ou sinais de uso. Mas não se preocupe, viu? Ovrana garante o bom estado do item.',
  },
  teka: wordsOf('Tek'),
  pilo: wordsOf('Pilostra'),
  vrun: wordsOf('Vrunela'),
}

/**
 * The arrow repeats this border's width and colour, so change them together or it no longer looks
 * joined to the frame.
 */
const frame: ViewStyle = { marginBottom: 10, borderWidth: 1, borderColor: '#ccc' }
/** An arrow that points up to the badge. */
const tip: ViewStyle = {
  position: 'absolute',
  top: -6,
  left: 20,
  width: 10,
  height: 10,
  borderTopWidth: 1,
  borderLeftWidth: 1,
  borderColor: '#ccc',
  backgroundColor: 'white',
  transform: [{ rotate: '45deg' }],
}
const words = { flex: 1, padding: 10 } as const

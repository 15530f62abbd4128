/*
 * Lists the carriers held in the store and dispatches the tapped one with its index. An optional
 * hint sits beside the title, and its open state stays local because nothing else needs it.
 */
import { useState } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { useDispatch } from 'react-redux'
import { BrandManager } from '../../../core/brand'
import { useBackKey } from '../../../core/shell'
import { Svg, Touchable } from '../../../design_kit'
import { BrandText } from '../../text/BrandText'
import { setCarrierOptions } from '../afterSalesSlice'
import { useAfterSales } from '../useAfterSales'
import { OptionTiles } from './OptionTiles'
import { Step } from './Step'

/** The ways to send the parcel back, once they have been loaded. */
export function CarrierOptions() {
  const { carrierOptions } = useAfterSales()
  const dispatch = useDispatch()
  // The hooks above must run before this return, since React needs the same hooks on every render.
  if (!carrierOptions) return null
  const { label, hintCarrier, options, selectedIndex } = carrierOptions
  return (
    <Step title={label} aside={!!hintCarrier && <Hint text={hintCarrier} />}>
      <OptionTiles
        isList
        options={options}
        selectedIndex={selectedIndex}
        iconsOf={({ id = '' }) => [icons.get(id) ?? 'icon-truck']}
        onPress={(option, index) => dispatch(setCarrierOptions(option, index))}
      />
    </Step>
  )
}

/** An icon that opens a bubble with a text. */
function Hint({ text }: { text: string }) {
  const [isOpen, setOpen] = useState(false)
  const turn = () => setOpen(!isOpen)
  // The back key gets the same toggle as the icon and the bubble, with `isOpen` as its condition,
  // so it closes an open bubble.
  useBackKey(turn, isOpen)
  return (
    <View>
      <Touchable aria-label="mais informações" aria-expanded={isOpen} onPress={turn} style={sign}>
        <Svg image="icon-info" width={22} height={22} fill={BrandManager.colors.primary} />
      </Touchable>
      {isOpen && (
        <Touchable aria-label="fechar informações" onPress={turn} style={bubble}>
          <BrandText content={text} style={words} />
        </Touchable>
      )}
    </View>
  )
}

/**
 * An id without an entry here, or an option without an id, falls back to the truck icon.
 */
const icons = new Map([
  ['POSTAGEM', 'icon-mailbox'],
  ['REVERSA_LOJA', 'icon-pickup-store'],
])
/**
 * The touch area is 44 wide, but the margin of -10 on both sides leaves 24 in the layout, close to
 * the 22 of the icon.
 */
const sign: ViewStyle = { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' }
/**
 * Absolute placement lets the bubble cover the options instead of pushing them down.
 */
const bubble: ViewStyle = {
  position: 'absolute',
  top: 30,
  right: 0,
  width: 240,
  padding: 12,
  borderRadius: 4,
  backgroundColor: '#333',
}
const words: TextStyle = { fontSize: 13, lineHeight: 18, color: '#fff' }

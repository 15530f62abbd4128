/*
 * Draws one voucher as a card: its code, up to four labelled lines and, if the back end sent a
 * button text, a bar to press. The id of the voucher's list picks the colour, the icon and what a
 * press does. Copying is handled here, from the code to the toast, while activating is handed to
 * the caller through onActivate.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { Svg, Touchable } from '../../design_kit'
import { copyText } from '../../platform/clipboard'
import { showToast } from '../../platform/toast'
import { BrandText } from '../text/BrandText'
import { plainText } from '../text/brandMarks'
import { AccountCard } from '../views/AccountCard'
import type { Voucher } from './VoucherList'

/** One voucher with its value, its state and its action. */
export function VoucherCard({ voucher, listId = '', isDisabled, onActivate }: VoucherCardProps) {
  // The id comes from the back end, so only own keys of the table count: an id such as
  // "constructor" would otherwise find a member that every object inherits. An unknown id gets a
  // black look without "does", and its button then does nothing when pressed.
  const look = (Object.hasOwn(looks, listId) && looks[listId]) || { colour: '#000', icon: 'icon-copy' }
  const { colour, icon, does } = look
  const acts = { copy: () => copyCode(voucher), activate: () => onActivate(voucher) }
  // A line whose value is missing or empty is left out along with its label. The two entries with
  // a colour take that of the voucher's state, the others keep the default text colour.
  const lines = [
    { label: voucher.labelAvailableValue, value: voucher.availableValue, colour },
    { label: voucher.labelTotalValue, value: voucher.totalValue },
    { label: voucher.labelStatus, value: voucher.status, colour },
    { label: voucher.labelValidationDate, value: voucher.validationDate },
  ]
  return (
    <AccountCard name={plainText(voucher.code, BrandManager.brand)} style={card}>
      <View style={row}>
        <Svg image="icon-offer-discount" width={90} height={90} fill={colour} />
        <View style={column}>
          {!!voucher.code && <BrandText content={voucher.code} fontType="bold" style={code} />}
          {lines.map(
            ({ label, value, colour: ink }, place) =>
              !!value && (
                <View key={place} style={line}>
                  <BrandText content={label} style={text} />
                  <BrandText content={value} fontType="bold" style={[text, !!ink && { color: ink }]} />
                </View>
              ),
          )}
        </View>
      </View>
      {!!voucher.labelButton && (
        <Touchable
          role="button"
          aria-label={plainText(voucher.labelButton, BrandManager.brand)}
          accessibilityHint={plainText(voucher.code, BrandManager.brand)}
          aria-disabled={isDisabled}
          onPress={isDisabled || !does ? undefined : acts[does]}
          style={[bar, isDisabled && { opacity: 0.5 }]}
        >
          <BrandText content={voucher.labelButton} isButton style={action} />
          <Svg image={icon} width={20} height={20} fill={grey} />
        </Touchable>
      )}
    </AccountCard>
  )
}
type VoucherCardProps = {
  voucher: Voucher
  /** The id of the voucher's list, which stands for its state. */
  listId?: string
  /**
   * Dims the button and takes away its press handler, for copying as well as for activating.
   */
  isDisabled?: boolean
  onActivate: (voucher: Voucher) => unknown
}

/**
 * Removes the marks ~ and * from the code, so that what is pasted is the bare code: "*VALE-7KQ2*"
 * is copied as "VALE-7KQ2". The toast names the same text after the back end's message.
 */
function copyCode({ code = '', labelButtonMessage }: Voucher) {
  const clean = code.replace(/[~*]/g, '')
  copyText(clean)
  showToast(`${plainText(labelButtonMessage, BrandManager.brand)}: ${clean}`)
}

type Look = { colour: string; icon: string; does?: 'copy' | 'activate' }
/**
 * Keyed by the list ids of the back end. The values of "does" must match the keys of acts in
 * VoucherCard.
 */
const looks: Record<string, Look> = {
  availableVouchers: { colour: '#89c10d', icon: 'icon-copy', does: 'copy' },
  expiredVouchers: { colour: '#888', icon: 'icon-refresh', does: 'activate' },
  blockedVouchers: { colour: '#fcab49', icon: 'icon-lock-open', does: 'activate' },
}

const grey = '#666'
const card: ViewStyle = { flexBasis: 'auto', marginHorizontal: 8, marginTop: 8, borderRadius: 4 }
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 }
const column: ViewStyle = { flex: 1, gap: 4 }
const code: TextStyle = { marginBottom: 4, fontSize: 20, color: grey }
const line: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 }
const text: TextStyle = { fontSize: 14, lineHeight: 19, color: '#333' }
const bar: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 44,
  paddingHorizontal: 12,
  borderTopWidth: 1,
  borderColor: '#e5e5e5',
}
const action: TextStyle = { fontSize: 14, color: grey }

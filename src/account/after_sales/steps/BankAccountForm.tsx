/*
 * Lays out the refund account form: the customer's name and document for reading, a bank chooser,
 * and the account numbers as linked inputs. The customer comes from a load of its own, while
 * labels and typed values come from the store. The chosen bank decides whether the agency digit
 * exists, which changes both the layout and the focus path.
 */
import { useRef } from 'react'
import { View, type TextInput, type TextStyle, type ViewStyle } from 'react-native'
import { useDispatch } from 'react-redux'
import { useLoad } from '../../../core/loading'
import { AppContext } from '../../../core/shell'
import { BrandText } from '../../text/BrandText'
import { openModalBank } from '../afterSalesSlice'
import { hasAgencyDigit } from '../isComplete'
import { useAfterSales } from '../useAfterSales'
import { AccountField } from './AccountField'
import { ChoiceField } from './ChoiceField'
import { Step } from './Step'

/** The bank account for the refund, which must be the customer's own. */
export function BankAccountForm() {
  const { record, bank } = useAfterSales()
  const dispatch = useDispatch()
  const { state } = useLoad('customer', async () => AppContext.getUserInfo())
  // Until the customer has loaded, or if that fails, both texts are empty and the form still
  // renders.
  const { name = '', document = '' } = (state.status === 'ready' && state.data) || {}
  // Focus runs from agency to agency digit to account to digit. The agency digit's ref is empty
  // when the bank has none, so `next` uses the same `hasAgencyDigit` test as the rendering;
  // otherwise a full agency would move the focus nowhere.
  const agencyDigit = useRef<TextInput>(null)
  const account = useRef<TextInput>(null)
  const digit = useRef<TextInput>(null)
  return (
    <Step title={record.bankTitle}>
      <BrandText content={record.bankDescription} style={text} />
      <View>
        <BrandText content={`Nome: *~${name}~*`} style={text} />
        <BrandText content={`CPF: *${document}*`} style={text} />
      </View>
      <ChoiceField
        value={bank.buttonLabel}
        placeholder={record.bankOptionsLabel}
        onPress={() => dispatch(openModalBank())}
      />
      <View style={row}>
        <AccountField
          field="agencyId"
          label={record.bankAgencyLabel}
          maxLength={4}
          next={hasAgencyDigit(bank.bankId) ? agencyDigit : account}
        />
        {hasAgencyDigit(bank.bankId) && (
          <AccountField
            ref={agencyDigit}
            field="agencyDigit"
            label={record.bankAgencyDigitLabel}
            maxLength={2}
            hasLetters
            next={account}
          />
        )}
      </View>
      <View style={row}>
        <AccountField
          ref={account}
          field="account"
          label={record.bankAccountLabel}
          maxLength={20}
          next={digit}
        />
        <AccountField ref={digit} field="digit" label={record.bankAccountDigitLabel} maxLength={2} />
      </View>
    </Step>
  )
}

const text: TextStyle = { fontSize: 14, lineHeight: 20, color: '#333' }
const row: ViewStyle = { flexDirection: 'row', gap: 8 }

import { Alert, Text, View } from '../../design_kit'
import { useConfiguration } from '../store/pageHooks'
import { OrdersLink } from './OrdersLink'

/** Replaces the form once the report is sent. */
export function ReportThanks() {
  const { successMessageHighLight, successMessage } = useConfiguration().components.report
  return (
    <View style={{ gap: 15 }}>
      <Alert variant="success" title={successMessageHighLight}>
        {successMessage}
      </Alert>
      <Text>
        Se você comprou este produto e tá com algum problema, conta pra gente na página <OrdersLink />.
      </Text>
    </View>
  )
}

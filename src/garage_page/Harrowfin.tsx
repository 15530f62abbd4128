import type { ViewStyle } from 'react-native'
import { Placeholder } from '../brand_views'
import { useLoad } from '../core/loading'
import { renewedCustomer, useLogin } from '../core/session'
import { View } from '../design_kit'
import { ThemeProvider } from '../design_kit_legacy'
import type { HotsiteProps } from '../listing'
import { GarageLoading } from './GarageLoading'
import { GaragePage } from './GaragePage'

/** The garage page of the first brand: for a customer's vehicles, or to tell what it is for. */
export function Harrowfin({ screenProps }: HotsiteProps) {
  const { waiting, credentials } = useLogin((login) => login)
  return (
    <ThemeProvider theme={{ brand: 'ovra' }}>
      <View style={page}>
        {waiting ? (
          <Arrival />
        ) : (
          <GaragePage
            owner={{ id: credentials.customerId, token: credentials.token }}
            configs={screenProps.configs}
          />
        )}
      </View>
    </ThemeProvider>
  )
}

/** Stands until it is known who is logged in, which takes a connection. */
function Arrival() {
  const { state, reload } = useLoad('session', renewedCustomer)
  return state.status === 'failed' ? <Placeholder onRetry={reload} /> : <GarageLoading />
}

const page: ViewStyle = { flex: 1, backgroundColor: 'white' }

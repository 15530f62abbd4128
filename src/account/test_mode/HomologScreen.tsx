import { useState } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager, hostOf, type BrandKey } from '../../core/brand'
import { logFailure } from '../../core/failures'
import { useLoad } from '../../core/loading'
import { Touchable } from '../../design_kit'
import { accountNavigation } from '../navigation'
import { useAccount, type TestSession } from '../session/AccountContext'
import { AccountEnvironment } from '../session/AccountEnvironment'
import { getService } from '../session/requests'

/** Settings and a customer for each brand. */
type MockConfigs = Partial<Record<BrandKey, TestSession>>

/** Lets testers try the account without a shell: they choose a brand, then a screen. */
export function HomologScreen() {
  const { testModeUrl: url = `${hostOf('accountTests')}/general-configs` } = useAccount()
  const { state } = useLoad(url, () => askConfigs(url))
  const [chosen, setChosen] = useState<TestSession>()

  async function chooseBrand(brand: BrandKey) {
    const held = state.status === 'ready' ? state.data : {}
    const mockConfigs = await askConfigs(url).catch(() => held)
    BrandManager.init(brand)
    AccountEnvironment.init('isHomolog', brand)
    setChosen(mockConfigs[brand])
  }
  function chooseScreen(route: 'Order' | 'Voucher') {
    accountNavigation.push(route, { ...chosen })
    setChosen(undefined)
  }
  return (
    <View style={page}>
      <Text style={question}>{chosen ? ' Escolha a tela desejada: ' : ' Escolha a marca: '}</Text>
      {chosen
        ? screens.map(({ label, route }) => (
            <Choice key={label} isScreen label={label} onPress={() => chooseScreen(route)} />
          ))
        : brands.map(({ label, brand }) => (
            <Choice key={label} label={label} onPress={() => chooseBrand(brand)} />
          ))}
    </View>
  )
}

function Choice({ label, isScreen, onPress }: { label: string; isScreen?: boolean; onPress: () => void }) {
  const backgroundColor = isScreen ? BrandManager.colors.primary : '#ddd'
  return (
    <Touchable role="button" aria-label={label} onPress={onPress} style={[pill, { backgroundColor }]}>
      <Text style={[name, isScreen && { color: '#fff' }]}>{label}</Text>
    </Touchable>
  )
}

async function askConfigs(url: string) {
  try {
    return await getService(undefined, url, {}, {}, (data) => data as MockConfigs)
  } catch (failure) {
    logFailure('Erro ao chamar mock das configs: ', failure)
    throw failure
  }
}

const brands: { label: string; brand: BrandKey }[] = [
  { label: 'Ovrana', brand: 'ovra' },
  { label: 'Tekamar', brand: 'teka' },
  { label: 'Pilostra', brand: 'pilo' },
  { label: 'Vrunela', brand: 'vrun' },
]
const screens = [
  { label: 'Meus Pedidos', route: 'Order' },
  { label: 'Meus Vales', route: 'Voucher' },
] as const

const page: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  gap: 16,
  backgroundColor: '#f5f5f5',
}
const question: TextStyle = { fontSize: 18, color: '#333', textAlign: 'center' }
const pill: ViewStyle = { width: '40%', minHeight: 44, padding: 12, borderRadius: 22, alignItems: 'center' }
const name: TextStyle = { fontSize: 14, fontWeight: 'bold', color: '#333' }

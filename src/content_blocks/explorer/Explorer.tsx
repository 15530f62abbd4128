import { useState, type ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { ListFoot } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { InSight, Svg, Text, Title, Touchable } from '../../design_kit'
import { ThemeProvider } from '../../design_kit_legacy'
import { ProfilePanel } from './ProfilePanel'
import type { Profile } from './profiles'
import type { Found } from './searchCategories'
import { useChosenProfiles } from './useChosenProfiles'
import { useFinds } from './useFinds'

/**
 * Asks customers what they care for, and hands its host the products that this leads to: six at first, and six more
 * each time the customer has come to the foot of what the host shows.
 */
export function Explorer({ clustersInfo, getProductsIDs, children }: ExplorerProps) {
  const [isOpen, setOpen] = useState(false)
  const { choice, press } = useChosenProfiles(clustersInfo)
  const { rest, page, loadMore } = useFinds(choice, getProductsIDs)

  function discover() {
    setOpen(false)
    loadMore()
  }
  return (
    <View testID="explorer">
      <OlderTheme>
        <View style={head}>
          <View style={{ flex: 1 }}>
            <Title spacing={null}>Você vai adorar MESMO!!!</Title>
          </View>
          <Touchable
            accessibilityLabel="Pressione para mudar configuração"
            aria-expanded={isOpen}
            onPress={() => setOpen(!isOpen)}
            style={help}
          >
            <Svg image="icon-doubt" width={20} height={20} fill="#ccc" />
          </Touchable>
        </View>
      </OlderTheme>
      <View style={box}>
        <OlderTheme>
          {isOpen ? (
            <>
              <Text size="sm" style={{ padding: 10 }}>
                {invitation}
              </Text>
              <ProfilePanel
                offered={clustersInfo}
                chosen={choice ?? []}
                onPress={press}
                onDiscover={discover}
              />
            </>
          ) : (
            choice?.length === 0 && (
              <Touchable onPress={() => setOpen(true)} style={invited}>
                <Text size="sm" style={{ flex: 1 }}>
                  {invitation}
                </Text>
                <Svg image="icon-arrow" rotate={-90} width={12} height={12} fill="#666" />
              </Touchable>
            )
          )}
        </OlderTheme>
        {children}
        {rest === 'coming' && <InSight key={page} onSight={loadMore} style={{ height: 1 }} />}
        <ListFoot rest={rest} onRetry={loadMore} />
      </View>
    </View>
  )
}
/** What the explorer draws itself has the kit's older look. */
const OlderTheme = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={{ brand: BrandManager.brand }}>{children}</ThemeProvider>
)

type ExplorerProps = {
  /** The profiles to choose from. One without a name or categories isn't offered. */
  clustersInfo: Profile[]
  /**
   * Shows the products that were found. The next page waits for the returned promise; if that rejects, the customer can
   * retry this page.
   */
  getProductsIDs: (found: Found[]) => Promise<void> | void
  /** The products, as the host draws them. */
  children?: ReactNode
}

const invitation = 'Queremos te conhecer! Selecione os perfis que tem mais a ver com você.'

const head: ViewStyle = { flexDirection: 'row', alignItems: 'center', marginBottom: 5 }
const help: ViewStyle = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }
const invited: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 }
const box: ViewStyle = {
  paddingVertical: 15,
  paddingHorizontal: 5,
  borderRadius: 10,
  backgroundColor: '#f1f1f1',
}

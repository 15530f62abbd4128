import { useState } from 'react'
import { View } from 'react-native'
import { useStore } from 'zustand'
import { FadeIn, LoadingSpinner, Placeholder } from '../../brand_views'
import type { BrandKey } from '../../core/brand'
import { useConnected, useCustomerKey } from '../../core/session'
import { useTheme } from '../../design_kit'
import { AccountButton } from './AccountButton'
import { FirstLaunchDialog } from './coupon/FirstLaunchDialog'
import { HomeBlocks, useContent } from './HomeBlocks'
import { homeFeatures } from './homeFeatures'
import { HomeService } from './HomeService'
import { createHomeStore, type HomeProps } from './homeStore'
import { OfflineBar } from './OfflineBar'
import { useHomeLife } from './useHomeLife'

/** The home page. It keeps the properties that it opened with. */
export function HomeTemplate(props: HomeProps) {
  const [home] = useState(() => createHomeStore(props))
  const hasContent = useContent(home, 1).length > 0
  // A failure hides nothing that shows already, unless that is only the top of a home that was still loading.
  const failed = useStore(home, ({ tessikError, isTopOnly }) => tessikError && (isTopOnly || !hasContent))
  const isFilled = useStore(home, ({ lastTessikUpdate }) => lastTessikUpdate > 0)
  const connected = useConnected()
  const customerKey = useCustomerKey()
  const { brand } = useTheme()
  useHomeLife(home)

  if (connected === undefined) return null
  if (failed) return <Placeholder onRetry={() => void HomeService.loadHome(home)} />
  return (
    <View style={{ flex: 1, backgroundColor: grounds[brand] }}>
      {hasContent && !connected && <OfflineBar />}
      {hasContent || isFilled ? (
        <HomeBlocks key={customerKey} home={home} />
      ) : (
        // Delayed, so that it shows only when nothing is cached and the answer is slow.
        <FadeIn visible delay={500} style={{ flex: 1 }}>
          <LoadingSpinner />
        </FadeIn>
      )}
      {homeFeatures(home.props.configs).has('accountBadge') && <AccountButton />}
      <FirstLaunchDialog home={home} />
    </View>
  )
}
const grounds: Record<BrandKey, string> = { ovra: '#F4F4F4', teka: '#F4F4F4', pilo: 'white', vrun: '#F4F4F4' }

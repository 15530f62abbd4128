import { useEffect, useState } from 'react'
import {
  ImageBackground,
  Image,
  useWindowDimensions,
  View,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { LoadingSpinner, ScalableText } from '../../brand_views'
import { SnapCarousel } from '../../content_engine'
import { logEvent } from '../../core/tracking'
import { ConnectionFailureView } from '../ConnectionFailureView'
import { exploreColors } from '../exploreColors'
import { exploreNavigation } from '../navigation/exploreNavigation'
import { fetchOnboarding } from '../profiles/profileActions'
import { customerActions, type OnboardingContent } from '../store/customerSlice'
import { useExplore, useExploreDispatch } from '../store/exploreStore'
import { useTellView } from '../tracking/useTellView'
import { TutorialButton } from './TutorialButton'
import { TutorialPage } from './TutorialPage'

/** The feed's tutorial, as it was published. */
export function TutorialScreen() {
  const dispatch = useExploreDispatch()
  const content = useExplore(({ customer }) => customer.onboarding)
  const load = () => void dispatch(fetchOnboarding())
  useEffect(() => void dispatch(fetchOnboarding()), [dispatch])
  useTellView('EXPLORE_VIEW_TUTORIAL')
  if (content === undefined) return <LoadingSpinner />
  return content?.children?.length ? <Tutorial {...content} /> : <ConnectionFailureView onRetry={load} />
}

function Tutorial({ background_image, title_image, title_name, children = [] }: OnboardingContent) {
  const dispatch = useExploreDispatch()
  const { width, height } = useWindowDimensions()
  const [shown, setShown] = useState(0)
  const [furthest, setFurthest] = useState(0)
  function begin() {
    logEvent('INITIATED_EXPLORE', { pages_tutorial: furthest + 1 })
    dispatch(customerActions.updateShowFirstLaunchModal(true))
    exploreNavigation.push('CustomerClusters')
  }
  return (
    <View style={{ flex: 1, backgroundColor: 'white' }}>
      <ImageBackground source={{ uri: background_image }} style={{ flex: 1 }}>
        <View style={[heading, { height: height / 4 }]}>
          <Image source={{ uri: title_image }} resizeMode="contain" style={signIn(width)} />
          <ScalableText style={title}>{title_name}</ScalableText>
        </View>
        <View style={{ flex: 1 }}>
          <SnapCarousel
            items={children}
            itemWidth={width}
            onSnapToItem={(page) => {
              setShown(page)
              setFurthest((now) => Math.max(now, page))
            }}
            renderItem={(page) => <TutorialPage {...page} />}
          />
        </View>
        <View style={dots}>
          {children.map((_page, page) => (
            <View key={page} style={dotOf(page === shown, width)} />
          ))}
        </View>
      </ImageBackground>
      <View style={{ height: height / 10 }}>
        <TutorialButton title="Explorar novos produtos" onPress={begin} />
      </View>
    </View>
  )
}

const heading: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'flex-end',
  justifyContent: 'center',
  paddingHorizontal: 16,
  paddingBottom: 20,
}
const signIn = (width: number) => ({
  width: Math.min(100, width / 6),
  height: Math.min(80, width / 7),
  marginRight: 5,
})
const title: TextStyle = { flexShrink: 1, fontSize: 28, fontWeight: 'bold', textAlign: 'center' }
const dots: ViewStyle = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: 16 }
const dotOf = (isShown: boolean, width: number): ViewStyle => {
  const side = width / (isShown ? 30 : 35)
  return {
    width: side,
    height: side,
    margin: width / 40,
    borderRadius: side / 2,
    backgroundColor: isShown ? exploreColors.yellow : exploreColors.ground,
  }
}

/*
 * Shows a picture, a heading, a sentence and a button in one centred column. Only the button
 * reacts: it opens the explore link with the campaign found in the configs. Without configs it
 * still works, with the running brand in the link.
 */
import { Image, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import type { BlockConfigs } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { useOpener } from '../../../core/links'
import { campaignOf } from '../campaignOf'
import { ContentButton } from '../../media/ContentButton'

/** Invites customers to tell what they like, and leads to the feed that is made of it. */
export function KnowYou({ configs = {} }: { configs?: BlockConfigs }) {
  const open = useOpener(configs)
  const { brand, colors, font } = BrandManager
  const campaign = campaignOf(configs, 'home_explore_crmkey')
  // The link follows the configured brand where there is one, while the button's colours come from
  // the running brand.
  const explore = () => open({ deeplink: `${configs.brand ?? brand}://explore` }, campaign)
  return (
    <View style={column}>
      <Image source={assets.menu_knowYou} resizeMode="contain" style={{ width: 200, height: 150 }} />
      <Text accessibilityRole="header" style={title}>
        queremos te conhecer
      </Text>
      <Text style={[text, { fontSize: font.size.md }]}>
        conte pra gente do que você gosta e descubra 1 milhão de produtos
      </Text>
      <ContentButton
        title="descobrir produtos"
        onPress={explore}
        backgroundColor="white"
        titleStyle={{ fontWeight: 'bold', fontSize: font.size.lg, color: colors.primary }}
        style={[button, { borderColor: colors.primary }]}
        shadow
      />
    </View>
  )
}

const column: ViewStyle = { alignItems: 'center', padding: 24 }
/**
 * The size is fixed at 26, unlike the text and the button, whose sizes come from the brand's font.
 */
const title: TextStyle = {
  marginTop: 12,
  fontWeight: 'bold',
  fontSize: 26,
  textAlign: 'center',
  color: 'black',
}
const text: TextStyle = { marginVertical: 12, textAlign: 'center', color: '#505050' }
/**
 * The border shows in the primary colour, added while rendering because it depends on the brand.
 */
const button: ViewStyle = { height: 42, paddingHorizontal: 24, borderWidth: 2 }

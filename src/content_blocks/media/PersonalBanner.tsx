/*
 * Shows one of two published pictures, each with its own link, depending on whether somebody is
 * logged in. For customers, Greeting loads the nickname and lays up to three lines of text over
 * the picture. The customer's id ties the parts together: it keys both the transition and the
 * load, so another customer gets a fresh greeting.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { FadeTransition, PublicationLabel, textsOf, type BlockProps } from '../../content_engine'
import { useOpener } from '../../core/links'
import { useLoad } from '../../core/loading'
import { useLogin } from '../../core/session'
import { AppContext } from '../../core/shell'
import { screenWidth } from '../../platform/screenSize'
import { LinkArea } from '../parts/LinkArea'
import { PublishedPicture } from './pictures/PublishedPicture'

/** A banner that greets customers by name, and shows visitors another picture with another link. */
export function PersonalBanner({ componentData, publicationData, configs, ...page }: BlockProps) {
  const open = useOpener(configs)
  const { waiting, logged, customerId } = useLogin((login) => login)
  const fields = textsOf(componentData)
  // One picture is enough to go on. If only the visitors' picture is published, a customer still
  // gets the greeting, without a picture behind it.
  if (waiting || !(fields.imgMobileLogin || fields.imgMobileLogout)) return null
  const picture = logged ? fields.imgMobileLogin : fields.imgMobileLogout
  const link = logged ? fields.linkBannerLogin : fields.linkBannerLogout
  // A changed customerId changes the key, so React mounts the transition and the greeting inside
  // it anew. Visitors share the empty key. A press needs both a link and configs.
  return (
    <>
      <PublicationLabel configs={configs} publication={publicationData} />
      <FadeTransition key={customerId ?? ''}>
        <LinkArea
          onPress={link && configs ? () => open({ link }) : undefined}
          style={{ overflow: 'hidden', marginBottom: page.margins?.bottom }}
        >
          {picture && <PublishedPicture item={{ small: picture }} width={page.width ?? screenWidth()} />}
          {logged && <Greeting fields={fields} customerId={customerId} isOverPicture={!!picture} />}
        </LinkArea>
      </FadeTransition>
    </>
  )
}

type Fields = Partial<Record<string, string>>
type GreetingProps = { fields: Fields; customerId?: string; isOverPicture: boolean }

/** The customer's nickname, and what editors say to every customer. */
function Greeting({ fields, customerId, isOverPicture }: GreetingProps) {
  const { state } = useLoad(customerId, async () => (await AppContext.getUserInfo())?.nickname)
  if (state.status === 'loading') return null
  // If the load failed this is false, and without a nickname it is empty. The first line is then
  // left out, while the published lines still show.
  const nickname = state.status === 'ready' && state.data
  const { textRow2, textRow3, textLight, textSize = '' } = fields
  // An unknown or missing textSize falls back to the usual pair. With "G" the three lines are 40,
  // 30 and 40 high.
  const [main, second] = sizes.get(textSize) ?? usual
  // Without textLight no colour is set and the text keeps its own. Texts other than "texto claro"
  // give black.
  const color = textLight && (textLight === 'texto claro' ? 'white' : 'black')
  // The lines keep fixed places, so their index can serve as key. Each stays on one line and
  // shrinks to fit, which keeps a long nickname whole.
  const lines = [
    { text: nickname && `${nickname},`, fontSize: main },
    { text: textRow2, fontSize: second },
    { text: textRow3, fontSize: main },
  ]
  return (
    <View style={[column, isOverPicture && over]}>
      {lines.map(
        ({ text, fontSize }, index) =>
          !!text && (
            <Text
              key={index}
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[line, { fontSize }, !!color && { color }]}
            >
              {text}
            </Text>
          ),
      )}
    </View>
  )
}

/** Of the first and last line, and of the one between them. */
const usual = [35, 25] as const
const sizes = new Map<string, readonly [main: number, second: number]>([
  ['P', [30, 20]],
  ['M', usual],
  ['G', [40, 30]],
])

const column: ViewStyle = { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 }
/**
 * Applies only where there is a picture. Without one the column stays in the normal flow, so that
 * its text gives the banner its height.
 */
const over: ViewStyle = { position: 'absolute', inset: 0 }
const line: TextStyle = { textAlign: 'center' }

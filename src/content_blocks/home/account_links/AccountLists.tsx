/*
 * Turns published lists into cards, one for each list, with a row for each link that suits the
 * phone's system. Links are filtered before they are numbered, so the first visible row goes
 * without a separator even if a link ahead of it was dropped. A press opens the link's address
 * through the shared opener.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { BrandContainer } from '../../../brand_views'
import type { BlockConfigs } from '../../../content_engine'
import { useOpener } from '../../../core/links'
import { osName } from '../../../platform/os'
import { AccountLink } from './AccountLink'

/** Titled lists of links: to pages of the account, to help, to the store that the app came from. */
export function AccountLists({ data, configs, style }: AccountListsProps) {
  const open = useOpener(configs)
  // Covers data that has not arrived as well as an empty publication.
  if (!data?.length) return null
  return (
    <View style={[lists, style]}>
      {data.map(({ _id, listTitle, children = [] }) => (
        <BrandContainer key={_id} title={listTitle} innerContainerType="card" style={card}>
          {children.filter(isForThisPhone).map((link, index) => (
            <AccountLink
              key={link._id}
              title={link.itemTitle}
              isFirst={index === 0}
              onPress={() => link.url && open({ deeplink: link.url })}
            />
          ))}
        </BrandContainer>
      ))}
    </View>
  )
}
type AccountListsProps = { data?: LinkList[]; configs?: BlockConfigs; style?: StyleProp<ViewStyle> }
/**
 * Without a url the row still shows, but a press does nothing. Without a title the link stays on
 * every phone, since just a title that names the other store drops it: on iOS, 'Avalie no
 * GooglePlay' goes and 'Avalie na AppStore' stays.
 */
type PublishedLink = { _id?: string; itemTitle?: string; url?: string }
type LinkList = { _id?: string; listTitle?: string; children?: PublishedLink[] }

/** Some links lead to the store of the other system's apps. */
const isForThisPhone = ({ itemTitle }: PublishedLink) =>
  !itemTitle?.includes(osName === 'ios' ? 'GooglePlay' : 'AppStore')

const lists: ViewStyle = { gap: 6, borderRadius: 10 }
const card: ViewStyle = { marginHorizontal: 12, marginVertical: 6 }

import { View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandCard, Text } from '../brand_views'
import { InboxService, VorlaService, type InboxMessage } from '../core/api'
import { writeDate } from '../core/formats'
import { openDeeplink, useOpener } from '../core/links'
import { Image, Spacing, Svg, SwipeRow, Touchable, useTheme } from '../design_kit'

/** One message: a tap opens it, a swipe marks it as read. */
export function InboxCard({ message, read, onRead }: InboxCardProps) {
  const { color, brand } = useTheme()
  const openOnce = useOpener()

  function markAsRead(event: 'opened' | 'dismissed') {
    onRead()
    void new VorlaService('inbox').postNotificationStatus(message._id, event)
    return new InboxService('inbox').markAsRead(message._id)
  }
  /** Doesn't wait until the message is marked as read, so that it can be opened again meanwhile. */
  function open() {
    if (message.deepLink) void openDeeplink(message.deepLink)
    void markAsRead('opened')
  }

  const markRead = {
    content: (
      <>
        <Svg image="icon-check" fill="white" width={25} height={25} />
        <Text style={action}>Marcar como lida</Text>
      </>
    ),
    backgroundColor: color.primary[brand],
    onPress: () => markAsRead('dismissed'),
  }

  return (
    <Spacing marginLeft="xs" marginRight="xs" marginTop="xxs" marginBottom="xxs">
      <BrandCard>
        <SwipeRow right={markRead} isLocked={read} style={{ borderRadius: 4 }}>
          <Touchable
            feedback={false}
            onPress={() => openOnce({ leave: open })}
            testID={`message-${message._id}`}
          >
            <View style={[row, { borderLeftColor: read ? color.white : color.primary[brand] }]}>
              <MessagePicture address={message.image} />
              <View style={{ flex: 1 }}>
                <Text numberOfLines={2} style={title}>
                  {message.title}
                </Text>
                <Text numberOfLines={6} style={body}>
                  {message.message}
                </Text>
                <Text style={date}>
                  {message.notificationDate &&
                    writeDate(message.notificationDate, 'DD/MM/YYYY [às] HH:mm[h]')}
                </Text>
              </View>
              <View
                accessibilityLabel={read ? undefined : 'Não lida'}
                style={[marker, { backgroundColor: read ? color.white : color.primary[brand] }]}
              />
            </View>
          </Touchable>
        </SwipeRow>
      </BrandCard>
    </Spacing>
  )
}
type InboxCardProps = { message: InboxMessage; read: boolean; onRead: () => void }

function MessagePicture({ address }: { address?: string }) {
  if (!address) return <Svg image="icon-brand-rounded" fill="primary" width={54} height={54} />
  return (
    <View style={{ width: 54 }}>
      <Image src={address} width={54} height={54} />
    </View>
  )
}

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  padding: 12,
  borderLeftWidth: 5,
  backgroundColor: 'white',
  borderRadius: 4,
}
const title: TextStyle = { fontSize: 15, fontWeight: 'bold', color: '#333' }
const body: TextStyle = { fontSize: 14, color: '#666', marginVertical: 4 }
const date: TextStyle = { fontSize: 12, color: '#666' }
const action: TextStyle = { color: 'white', fontSize: 16, textAlign: 'center' }
const marker: ViewStyle = { width: 10, height: 10, borderRadius: 5 }

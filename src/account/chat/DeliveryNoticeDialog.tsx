import { ScrollView, View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandText } from '../text/BrandText'
import { AccountButton } from '../views/AccountButton'
import { DimmedDialog } from '../views/DimmedDialog'
import type { DeliveryNotice } from './ChatRecord'

/** A notice before the first message. The customer can go on writing, or leave the chat. */
export const DeliveryNoticeDialog = ({ notice, onLeave, onStay }: DeliveryNoticeDialogProps) => (
  <DimmedDialog name={notice.title} style={box}>
    <BrandText accessibilityRole="header" content={notice.title} fontType="bold" style={title} />
    <ScrollView style={words}>
      {notice.messages?.map((message, place) => (
        <BrandText key={place} content={message} style={text} />
      ))}
    </ScrollView>
    <View style={buttons}>
      <AccountButton label={notice.buttonCancel} onPress={onLeave} style={half} />
      <AccountButton isOutlined label={notice.buttonOk} onPress={onStay} style={half} />
    </View>
  </DimmedDialog>
)
type DeliveryNoticeDialogProps = { notice: DeliveryNotice; onLeave: () => void; onStay: () => void }

const box: ViewStyle = { padding: 20, backgroundColor: '#ddd' }
const title: TextStyle = { fontSize: 16, lineHeight: 22, color: '#000' }
const words: ViewStyle = { flexGrow: 0, flexShrink: 1 }
const text: TextStyle = { marginTop: 12, fontSize: 13, lineHeight: 18, color: '#333' }
const buttons: ViewStyle = { flexDirection: 'row', gap: 12, marginTop: 20 }
const half: ViewStyle = { flex: 1 }

import { View, type TextStyle, type ViewStyle } from 'react-native'
import { LoadingSpinner, ScalableText } from '../../brand_views'
import { FullDialog, Iframe, SafeAreaView } from '../../design_kit'
import { ImageButton } from '../ImageButton'
import fechar from '../pictures/fechar.png'

/** A book's synopsis. It is untrusted HTML: scripts don't run, and links open outside the app. */
export const BookSummaryModal = ({ summary = '', visible, onClose }: BookSummaryModalProps) => (
  <FullDialog aria-label="Sinopse" visible={visible} animationType="slide" onClose={onClose}>
    <SafeAreaView style={{ flex: 1, backgroundColor: 'white' }}>
      <View style={{ height: 50, alignItems: 'flex-end' }}>
        <ImageButton
          source={fechar}
          tintColor="gray"
          label="Fechar"
          onPress={onClose}
          style={{ margin: 6 }}
        />
      </View>
      <ScalableText style={title}>Sinopse</ScalableText>
      <View style={page}>
        <Iframe
          content={summary}
          outside="http"
          startInLoadingState
          renderLoading={() => <LoadingSpinner />}
        />
      </View>
    </SafeAreaView>
  </FullDialog>
)
type BookSummaryModalProps = { summary?: string; visible: boolean; onClose: () => void }

const title: TextStyle = { marginHorizontal: 16, fontSize: 23, fontWeight: 'bold' }
const page: ViewStyle = { flex: 1, padding: 8 }

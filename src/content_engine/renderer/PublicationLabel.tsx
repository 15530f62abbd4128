import { Text, View, type TextStyle, type ViewStyle } from 'react-native'
import type { Publication } from '../../core/api'
import { showAlert } from '../../platform/alert'
import { copyText } from '../../platform/clipboard'
import type { BlockConfigs } from '../BlockProps'
import type { FlexTessikModel } from '../../listing'

/** Names the publication or model that the block below was made from, where the screen's settings ask for it. A tap copies it. */
export function PublicationLabel({ configs, publication, model }: PublicationLabelProps) {
  const { tessikName, tessikType } = model?.tessikInfo ?? {}
  const names = publication
    ? [publication.name, publication.component?.type, publication.position]
    : [tessikName, tessikType, model?.position]
  if (!configs?.showPublishes || !names.every(Boolean)) return null
  const label = `${names.join(' >> ')} ${'\u2B07\uFE0E'.repeat(3)}`
  function copy() {
    copyText(label)
    showAlert('Copiado!')
  }
  return (
    <View style={box}>
      <Text style={text} onPress={copy}>
        {label}
      </Text>
    </View>
  )
}
type PublicationLabelProps = {
  configs?: BlockConfigs
  publication?: Publication | null
  model?: FlexTessikModel | null
}

const box: ViewStyle = { width: '100%', padding: 10, backgroundColor: 'yellow' }
const text: TextStyle = { fontSize: 13, color: 'red' }

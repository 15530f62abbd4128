/*
 * Draws the block in which visitors leave an e-mail address. The outer component waits until it is
 * known whether someone is logged in, and only then mounts OptIn, which reads the published texts
 * and colours and takes its state from useSignUp. The phase picks the picture: the form while
 * 'open', the same form under a spinner while 'sending', and the thanks alone once 'sent'.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { LoadingSpinner, Text } from '../../brand_views'
import { PublicationLabel, textsOf, type BlockProps } from '../../content_engine'
import { useLoad } from '../../core/loading'
import { useNextCustomer, userIsLogged } from '../../core/session'
import { OptInForm } from './OptInForm'
import { useSignUp } from './useSignUp'

/** Signs visitors up for the brand's e-mails; customers see it only where editors say so. */
export function ZembaCR(props: BlockProps) {
  const { state } = useLoad(useNextCustomer(), userIsLogged)
  // Only a finished load that found a logged-in user can hide the block; a load that ends in
  // another way leaves it visible.
  const isHidden = state.status === 'ready' && state.data
  // Drawing nothing until the answer is there keeps the form from flashing up before a customer.
  // Returning null also unmounts OptIn, and with it goes whatever was written.
  if (state.status === 'loading') return null
  if (isHidden && textsOf(props.componentData).keepVisibleWithLoggedUser !== 'Sim') return null
  return <OptIn {...props} />
}

function OptIn({ componentData, publicationData, configs, margins }: BlockProps) {
  const component = textsOf(componentData)
  const { crTitle, opt = '', backgroundColor } = component
  const { phase, ...form } = useSignUp(String(configs?.brand_name ?? ''), component)
  // Without a published font colour the text is black on a published background and white on the
  // default black one.
  const color = component.fontColor ?? (backgroundColor ? 'black' : 'white')
  return (
    <View style={{ marginBottom: margins?.bottom }}>
      <PublicationLabel configs={configs} publication={publicationData} />
      <View style={[box, { backgroundColor: backgroundColor ?? 'black' }]}>
        {crTitle && (
          <Text accessibilityRole="header" style={[title, { color }]}>
            {crTitle.toLowerCase()}
          </Text>
        )}
        {phase === 'sent' ? (
          <View accessibilityRole="alert">
            {thanks.get(opt)?.map((line, index, { length }) => (
              <Text key={line} style={[text, { color }, length > 1 && index === 0 && bold]}>
                {line}
              </Text>
            ))}
          </View>
        ) : (
          <View>
            <OptInForm
              {...form}
              isBusy={phase === 'sending'}
              component={component}
              color={color}
              configs={configs}
            />
            {phase === 'sending' && (
              <View style={over}>
                <LoadingSpinner color={color} />
              </View>
            )}
          </View>
        )}
      </View>
    </View>
  )
}

/**
 * Keyed by the published `opt`. Where there are two lines, as for 'out', the first is set in bold
 * as a heading; the single line of 'in' stays plain.
 */
const thanks = new Map([
  ['out', ['Quase lá!', 'Acesse seu e-mail para confirmar seu cadastro.']],
  ['in', ['Email cadastrado com sucesso!']],
])

const box: ViewStyle = { paddingHorizontal: 20, paddingVertical: 16, gap: 16 }
const title: TextStyle = { fontSize: 20, fontWeight: 'bold', textAlign: 'center' }
const text: TextStyle = { fontSize: 16, textAlign: 'center' }
const bold: TextStyle = { fontWeight: 'bold' }
/**
 * Fills the view around the form, so the title above it stays uncovered.
 */
const over: ViewStyle = { position: 'absolute', inset: 0 }

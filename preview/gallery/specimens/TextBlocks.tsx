import { useState } from 'react'
import { View } from 'react-native'
import { ExpandableCard, IFrameUrl, MessageBar, ZembaRichText, ZembaText } from '../../../src/content_blocks'
import { Button, Text } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const line = (type: string, text: string, more = {}) => ({ type, text, depth: 0, ...more })
const guide = {
  blocks: [
    line('header-two', 'Como escolher sua TV'),
    line('paragraph', 'O tamanho certo depende da distância até o sofá.', {
      inlineStyleRanges: [{ offset: 2, length: 13, style: 'BOLD' }],
    }),
    line('ordered-list-item', 'Meça a distância em centímetros.'),
    line('ordered-list-item', 'Divida por 1,5: é a diagonal ideal.'),
    line('unordered-list-item', 'Até 2 metros: 43 a 50 polegadas', { depth: 1 }),
    line('unordered-list-item', 'Acima de 2 metros: 55 polegadas ou mais', { depth: 1 }),
    line('ordered-list-item', 'Veja as TVs em oferta e compare os modelos.', {
      entityRanges: [{ offset: 5, length: 16, key: 0 }],
    }),
    line('blockquote', 'Dica: deixe 10 cm livres atrás do aparelho.'),
  ],
  entityMap: { 0: { type: 'LINK', data: { url: '/categoria/tv-e-home-theater' } } },
}
const contentJson = JSON.stringify(guide)

export const specimens: Specimens = {
  'published text': (
    <ZembaText
      componentData={{
        textContent:
          'Ofertas válidas até 31 de dezembro ou enquanto durarem os estoques.\n\nFrete grátis para a região Sudeste.',
      }}
    />
  ),
  'rich text': <ZembaRichText componentData={{ contentJson }} />,
  'rich text, cut after two blocks, on black': (
    <View style={{ backgroundColor: '#222' }}>
      <ZembaRichText componentData={{ contentJson, cutInMobile: '2' }} theme="black" />
    </View>
  ),
  'question and answer': (
    <>
      <ExpandableCard
        title="Posso trocar na loja?"
        text="Sim. Leve o produto e a nota fiscal a qualquer loja em até 30 dias."
      />
      <ExpandableCard title="Como acompanho a entrega?" text="Pelo menu Meus Pedidos." />
    </>
  ),
  'framed page': (
    <IFrameUrl
      url={`${globalThis.location.origin}/pictures/banner/360x150/6e00d6/sofa/Casa Nova/Até 40% off.svg`}
      frameHeight=" 150PX"
    />
  ),
  'message bar': <Message />,
}

function Message() {
  const [visible, setVisible] = useState(true)
  return (
    <>
      <Button value={visible ? 'Esconder' : 'Mostrar'} onPress={() => setVisible(!visible)} />
      <MessageBar visible={visible} style={{ marginTop: 8, padding: 12, backgroundColor: '#333' }}>
        <Text color="white">Filtro aplicado: 128 produtos</Text>
      </MessageBar>
    </>
  )
}

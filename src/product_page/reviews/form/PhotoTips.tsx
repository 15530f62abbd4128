import { Alert, Navigation, Text, Title, View } from '../../../design_kit'

const tips = [
  'Usando o produto',
  'Mostrando detalhes como, por exemplo: embalagem ou acabamento',
  'Colocar ele próximo a algum outro objeto comum para noções de tamanho',
]

/** What makes a good photo for a review. */
export const PhotoTips = (panel: { visible: boolean; onHide: () => void }) => (
  <Navigation title="Avaliações" {...panel}>
    <View style={{ gap: 15 }}>
      <Title size="sm" spacing={null}>
        mostra pra gente o que você mais gostou :)
      </Title>
      <Text>Você pode tirar as fotos</Text>
      {tips.map((tip) => (
        <View key={tip} inline style={{ gap: 10 }}>
          <Text>•</Text>
          <Text style={{ flexShrink: 1 }}>{tip}</Text>
        </View>
      ))}
      <Alert variant="warning" title="Importante!">
        É proibido o uso de fotos que apareçam o rosto de crianças, que tenham conteúdo ofensivo ou
        pornográfico.
      </Alert>
    </View>
  </Navigation>
)

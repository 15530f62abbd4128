import { Svg, View } from '../../design_kit'

/** Takes the place of a picture that there is none of, or that doesn't load. */
export const MissingPicture = () => (
  <View accessible accessibilityLabel="Imagem do produto não encontrada">
    <Svg image="icon-image-unavailable" width={200} height={200} fill="#999" />
  </View>
)

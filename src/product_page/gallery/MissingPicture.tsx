import { Svg, View } from '../../design_kit'

/** The placeholder for a picture that is missing or fails to load. */
export const MissingPicture = () => (
  <View accessible accessibilityLabel="Imagem do produto não encontrada">
    <Svg image="icon-image-unavailable" width={200} height={200} fill="#999" />
  </View>
)

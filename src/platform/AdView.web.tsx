/*
 * Draws an ad in a browser from a fixed set of advertisers: the unit id picks one, its words go
 * into the address of the picture, and `window.shell` hears of the loaded picture and of a press.
 */
import { Image, Pressable, StyleSheet, Text, type TextStyle } from 'react-native'
import type { AdOption } from './AdView'

const advertisers = [
  ['6f4e37', 'coffee', 'Café Serra Alta', 'torrado ontem, na sua mesa amanhã'],
  ['1f7a4d', 'bike', 'Pedal Livre', 'revisão grátis em dezembro'],
  ['2b6f9e', 'glasses', 'Ótica Horizonte', 'exame de vista sem fila'],
] as const

/** Plays the shell's ad view: draws an advertiser's picture, and has the shell tell that it is there. */
export function AdView({ adsOption: { unitId, correlator } }: { adsOption: AdOption }) {
  // The length of the id decides, so a unit keeps its advertiser: 10 characters give 10 % 3 = 1,
  // the bike.
  const [colour, shape, title, text] = advertisers[unitId.length % advertisers.length]!
  // Encoding each part before joining leaves the slash as the only separator between title and
  // text.
  const words = [title, text].map(encodeURIComponent).join('/')
  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={`Anúncio: ${title}`}
      onPress={() => window.shell.openLink(`https://anuncios.example${unitId}`)}
      style={StyleSheet.absoluteFill}
    >
      <Image
        source={{ uri: `/pictures/banner/750x375/${colour}/${shape}/${words}.svg` }}
        resizeMode="cover"
        onLoad={() => window.shell.adLoaded(correlator)}
        style={StyleSheet.absoluteFill}
      />
      <Text style={mark}>Anúncio</Text>
    </Pressable>
  )
}

const mark: TextStyle = {
  position: 'absolute',
  top: 0,
  right: 0,
  padding: 4,
  fontSize: 10,
  color: '#333',
  backgroundColor: 'rgba(255, 255, 255, 0.8)',
}

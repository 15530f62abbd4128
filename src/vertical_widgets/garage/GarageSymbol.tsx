import { Path, Svg } from 'react-native-svg'
import { useTheme } from '../../design_kit'

/** The garage's sign: a car under a roof. */
export function GarageSymbol({ size }: { size: number }) {
  const { color, brand } = useTheme()
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Path d="M12 2 1 7.6V22h3V10h16v12h3V7.6z" fill={color.primary[brand]} />
      <Path d={car} fill="#333" fillRule="evenodd" />
    </Svg>
  )
}

const car =
  'M8.2 12h7.6l1.7 4.1a1 1 0 0 1 .5.9v5h-2v-1.5H8V22H6v-5a1 1 0 0 1 .5-.9zm.9 1.5-.9 2.3h7.6l-.9-2.3z' +
  'M8.3 17.3a.9.9 0 1 0 0 1.8.9.9 0 0 0 0-1.8zm7.4 0a.9.9 0 1 0 0 1.8.9.9 0 0 0 0-1.8z'

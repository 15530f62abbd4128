import { Circle, G, Path } from 'react-native-svg'

/** A tyre on its rim, seen from the side. */
export const Tyre = ({ centre: [x, y], radius, opacity }: TyreProps) => (
  <G transform={`translate(${x} ${y}) scale(${radius / 100})`} opacity={opacity}>
    <Circle r={94} fill="none" stroke="#23262b" strokeWidth={12} strokeDasharray="10 3" />
    <Circle r={89} fill="#23262b" />
    <Circle r={80} fill="none" stroke="#3a3f46" strokeWidth={5} />
    <Circle r={58} fill="#9aa3ad" />
    <Circle r={51} fill="#eef1f5" />
    <Path d={spokes} stroke="#9aa3ad" strokeWidth={12} />
    <Circle r={13} fill="#5b636d" />
  </G>
)
type TyreProps = { centre: [x: number, y: number]; radius: number; opacity?: number }

const spokes = [0, 72, 144, 216, 288]
  .map((angle) => (angle * Math.PI) / 180)
  .map((angle) => `M0 0L${(52 * Math.sin(angle)).toFixed(1)} ${(-52 * Math.cos(angle)).toFixed(1)}`)
  .join('')

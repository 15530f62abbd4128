import { Text } from 'react-native'
import { Title } from '../../design_kit'

/** The heading for same-day pickup and delivery from the chain's stores. */
export const TodayTitle = ({ children, size = 'md' }: TodayTitleProps) => (
  <Title variant="primary" size={size} spacing={null} icon={icons[size]}>
    {children} <Text style={{ fontWeight: 'normal' }}>hoje!</Text>
  </Title>
)
type TodayTitleProps = { children: string; size?: 'sm' | 'md' | 'lg' }

const store = { image: 'icon-pickup-store', fill: 'primary' }
const icons = {
  sm: { ...store, width: 24, height: 24 },
  md: { ...store, width: 30, height: 30 },
  lg: { ...store, width: 45, height: 45 },
}

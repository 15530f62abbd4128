import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { SnapCarousel } from './SnapCarousel'

test('screen readers find each slide of an endless row once', () => {
  const slide = (title: string) => <Text>{title}</Text>
  render(<SnapCarousel loop items={['TVs', 'Livros']} itemWidth={100} renderItem={slide} />)
  expect(screen.getAllByText(/TVs|Livros/).map(({ props }) => props.children as string)).toEqual([
    'TVs',
    'Livros',
  ])
})

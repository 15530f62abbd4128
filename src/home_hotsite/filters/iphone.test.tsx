import { screen } from '@testing-library/react-native'
import { Image } from 'react-native'
import { startPhone } from '../../../testing/phone'
import { FilterOptionsScreen } from './FilterOptionsScreen'

const os = require('../../platform/os') as { osName: string }
afterEach(() => jest.restoreAllMocks())

test.each([
  ['ios', 'the total, and a mark on what is chosen alone', 1, true],
  ['android', 'a box on every option', 2, false],
])('on %s the options of a filter show %s', (osName, _looks, marks, hasTotal) => {
  jest.replaceProperty(os, 'osName', osName)
  const option = (title: string, filtered: boolean) => ({ value: title, title, count: 3, filtered })
  const opened = { id: 'cor', title: 'Cor', options: [option('Azul', true), option('Preto', false)] }
  const act = jest.fn()
  startPhone().draw(
    <FilterOptionsScreen
      opened={opened}
      filters={[opened]}
      loadingFilters={false}
      totalFilteredProducts={1234}
      onBack={act}
      onFilterChange={act}
      onFilterClear={act}
      onFilterOptionsClear={act}
      onFilterDone={act}
      onFilterClose={act}
    />,
  )
  const { checkmark, checkedBox, uncheckedBox } = globalThis.assets
  const ticks = screen
    .UNSAFE_getAllByType(Image)
    .filter(({ props }) => [checkmark, checkedBox, uncheckedBox].includes(props.source))
  expect(ticks).toHaveLength(marks)
  expect(Boolean(screen.queryByText('1.234 produtos'))).toBe(hasTotal)
})

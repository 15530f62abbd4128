/*
 * Draws a row for each step, the list that the row opens, and a button that leads to the shops. A
 * press on a row opens its list; the entry chosen there goes through afterStep into place, which
 * fills the rows and decides which of them can be pressed. The finished place goes into the link
 * as its query.
 */
import { useState } from 'react'
import { View, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { extrasOf } from '../../core/config'
import { addQueryParams, useOpener } from '../../core/links'
import { Button, Navigation, Spacing, Title } from '../../design_kit'
import { SelectionListItem } from './SelectionListItem'
import { StepList } from './StepList'
import { afterStep, steps, type Place } from './steps'

/** Leads to the shops of a city that sell through the app: by state, city and what they sell. */
export function LocalSellers() {
  const [place, setPlace] = useState<Place>({})
  // Holds the part whose list is open, or undefined, so no two lists are open at once.
  const [isOpen, setOpen] = useState<keyof Place>()
  const open = useOpener()
  const close = () => setOpen(undefined)
  return (
    <View style={frame}>
      <Title size="sm">
        selecione abaixo seu estado, cidade e categoria de produtos para ver a lista de lojas locais
      </Title>
      {steps.map((step, index) => {
        const { part, title } = step
        // The first step has none before it and is always open to a press; each later one waits
        // until the part before it is chosen.
        const before = steps[index - 1]
        return (
          <View key={part}>
            <SelectionListItem
              title={title}
              value={place[part]?.name}
              disabled={before && !place[before.part]}
              height={50}
              marginTop={index && 10}
              onPress={() => setOpen(part)}
            />
            <Navigation title={title} visible={isOpen === part} spacing={null} scroll={false} onHide={close}>
              <StepList
                step={step}
                place={place}
                onChoose={(entry) => {
                  // Works on the place as it is when the update runs, since a list may report
                  // after the place has changed.
                  setPlace((now) => afterStep(now, part, entry))
                  // Without an entry the list stays open: when the cities come back empty, the
                  // choice is gone but the message can still be read.
                  if (entry) close()
                }}
              />
            </Navigation>
          </View>
        )
      })}
      <Spacing marginTop="sm" marginBottom="sm">
        <Button
          variant="primary"
          value="encontrar lojas"
          disabled={!place.category}
          onPress={() => open({ deeplink: linkTo(place) })}
        />
      </Spacing>
    </View>
  )
}

/** The page that lists the shops parses each part of the place as it stands here. */
function linkTo(place: Place) {
  // The path can be set in the config; the default holds only where none is given.
  const { path = '/lojistas-locais' } = extrasOf<{ path: string }>('localSellers')
  // The brand's key is the scheme of the link, so the link opens in the app of the current brand.
  return addQueryParams(`${BrandManager.brand}://navigation/hotsite${path}`, place)
}

const frame: ViewStyle = { padding: 12 }

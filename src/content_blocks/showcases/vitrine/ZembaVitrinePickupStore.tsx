/*
 * Wraps the product row in a container with a seal, a text and an optional button. Presses take
 * two paths: the container's button reports the whole block to onPress, while a product is opened
 * right here with a link built from the store and the product's id.
 */
import { Image, type ImageStyle } from 'react-native'
import { BrandContainer } from '../../../brand_views'
import { PublicationLabel, textsOf, type BlockProps } from '../../../content_engine'
import { soldBy, useOpener } from '../../../core/links'
import { Spacing, Text } from '../../../design_kit'
import { ZembaVitrineCarouselContainer } from './ZembaVitrineCarouselContainer'

/** What one store has ready for pick-up. */
export function ZembaVitrinePickupStore(props: ZembaVitrinePickupStoreProps) {
  const { componentData, configs, hotsite, onPress } = props
  const open = useOpener(configs)
  const label = <PublicationLabel configs={configs} publication={hotsite} />
  // Without a block there is nothing to read a store or texts from, so the label stands alone. The
  // check comes after useOpener to keep the order of hooks.
  if (!componentData) return label
  // The button needs both its text and its link; with one of them missing no handler is passed.
  // The link itself isn't opened here: onPress gets componentData and has to find it there.
  const { buttonText, buttonLink, descriptionText, storeId } = textsOf(componentData)
  return (
    <>
      {label}
      <BrandContainer
        style={{ marginTop: 12 }}
        actionTitle={buttonText}
        onActionPress={buttonText && buttonLink ? () => onPress?.(componentData) : undefined}
      >
        <Spacing marginTop="md" marginLeft="md" marginRight="md">
          {assets.seloPNLH && <Image source={assets.seloPNLH} resizeMode="contain" style={seal} />}
          {descriptionText && (
            <Spacing marginTop="sm">
              <Text color="darker" size="xs">
                {descriptionText}
              </Text>
            </Spacing>
          )}
        </Spacing>
        <ZembaVitrineCarouselContainer
          componentData={componentData}
          configs={configs}
          onPress={({ prodId }) => open(soldBy(storeId, { product: prodId }))}
        />
      </BrandContainer>
    </>
  )
}
type ZembaVitrinePickupStoreProps = BlockProps & { hotsite?: BlockProps['publicationData'] }

/**
 * The seal is drawn only where assets has one; "contain" fits it into this box without cropping or
 * stretching it.
 */
const seal: ImageStyle = { width: 250, height: 40, marginLeft: -10 }

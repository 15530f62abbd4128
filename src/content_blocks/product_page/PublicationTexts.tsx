/*
 * Draws the written blocks of a product's page: a title, rich text, framed content and a service
 * sold along with the product. The first four return null when their one field is missing, so no
 * empty spacing or frame is left behind.
 */
import { textsOf } from '../../content_engine'
import { Iframe, Image, Link, Spacing, Text, Title, View } from '../../design_kit'
import { DraftView } from '../text/rich_text/DraftView'
import type { ProductPageBlock } from './onProductPage'

export function PublicationTitle({ component }: ProductPageBlock) {
  const { contentTitle } = textsOf(component, 'contentTitle')
  if (!contentTitle) return null
  return (
    <Spacing paddingLeft="sm">
      <Title>{contentTitle}</Title>
    </Spacing>
  )
}

/**
 * The content goes on as it was published, either an object or its JSON text, because DraftView
 * reads both.
 */
export function RichTextBlock({ component: { contentJson } }: ProductPageBlock) {
  return contentJson ? <DraftView content={contentJson} /> : null
}

export function IframeBlock({ component }: ProductPageBlock) {
  const { url } = textsOf(component, 'url')
  return url ? <Iframe src={url} /> : null
}

/** Published markup stands in a frame of its own, and its scripts stay still. */
export function HtmlBlock({ component }: ProductPageBlock) {
  const { content } = textsOf(component, 'content')
  return content ? <Iframe content={content} /> : null
}

/** A service that is sold together with the product, with its rules. */
export function VipBuyTogether({ component, page }: ProductPageBlock) {
  // The service's name also labels the picture. The rules are the text of the link, and href is
  // where it leads.
  const { image, service, href, rules } = textsOf(component, 'image', 'service', 'href', 'rules')
  return (
    <View>
      {image && <Image src={image} imageLabel={service} />}
      <Text>{service}</Text>
      {rules && <Link onPress={() => href && page.press({ link: href })}>{rules}</Link>}
    </View>
  )
}

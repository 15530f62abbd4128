import { Iframe } from '../../../design_kit'
import { useCatalogueSettings } from '../settings'

/** What a seller writes of a product. It is foreign markup: nothing in it runs, and its links leave the app. */
export function ProductDescription({ markup }: { markup: string }) {
  const { ignoredTagsOnRenderDescriptionHTML: ignored } = useCatalogueSettings()
  return <Iframe content={descriptionPage(markup, ignored)} outside="http" scrollEnabled={false} />
}

/** A frame in the page would run scripts of its own, so none is filled, even where the settings show it. */
export function descriptionPage(markup: string, ignored: string[] = ['iframe']) {
  const hidden = ignored.filter((tag) => /^[a-z][a-z0-9]*$/i.test(tag)).map((tag) => `${tag}{display:none}`)
  return `<meta http-equiv="Content-Security-Policy" content="frame-src 'none'">
<style>body{margin:0;padding:12px 0;font:14px/1.5 Roboto,Helvetica,Arial,sans-serif;color:#333;overflow-wrap:anywhere}
img{max-width:100%;height:auto}${hidden.join('')}</style>${markup}`
}

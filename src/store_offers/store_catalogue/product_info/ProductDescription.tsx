import { Iframe } from '../../../design_kit'
import { useCatalogueSettings } from '../settings'

/** The seller's description of a product. It is untrusted HTML: scripts don't run, and links open outside the app. */
export function ProductDescription({ markup }: { markup: string }) {
  const { ignoredTagsOnRenderDescriptionHTML: ignored } = useCatalogueSettings()
  return <Iframe content={descriptionPage(markup, ignored)} outside="http" scrollEnabled={false} />
}

/** An iframe in the markup could run scripts, so none is loaded, even if the settings don't hide iframes. */
export function descriptionPage(markup: string, ignored: string[] = ['iframe']) {
  const hidden = ignored.filter((tag) => /^[a-z][a-z0-9]*$/i.test(tag)).map((tag) => `${tag}{display:none}`)
  return `<meta http-equiv="Content-Security-Policy" content="frame-src 'none'">
<style>body{margin:0;padding:12px 0;font:14px/1.5 Roboto,Helvetica,Arial,sans-serif;color:#333;overflow-wrap:anywhere}
img{max-width:100%;height:auto}${hidden.join('')}</style>${markup}`
}

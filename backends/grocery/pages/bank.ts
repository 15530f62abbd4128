import { html, raw } from 'hono/html'
import { backEnd } from '../../world'
import { styles } from './styles'

/**
 * Another company's site, where customers pay. As such sites do, it sends messages to the page or app that shows it.
 */
export const groceryBank = backEnd().get('/pagar', (context) => {
  const { valor = '', volta = '', desiste = '' } = context.req.query()
  const isKnown = [volta, desiste].every((link) => link.startsWith(`${context.var.world.path}/grocery-site/`))
  if (!isKnown) return context.text('Pagamento desconhecido', 400)
  return context.html(
    html`<!doctype html>
      <html lang="pt-BR">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <title>Pagamento seguro | Banco Doru</title>
          <style>
            ${raw(styles)} header,
            button,
            .button {
              background: #0b5c4a;
            }
            .plain {
              color: #0b5c4a;
              background: #fff;
              box-shadow: inset 0 0 0 1px #0b5c4a;
            }
          </style>
        </head>
        <body>
          <header><b>Banco Doru</b></header>
          <main>
            <h1>Pagamento seguro</h1>
            <p class="grey">Fennu Mercado</p>
            <p class="total"><span>Valor</span><span>${valor}</span></p>
            <div class="stack">
              <a class="button" href="${volta}">Pagar com Pix</a>
              <a class="button plain" id="cancel" href="${desiste}">Cancelar</a>
            </div>
          </main>
          <script>
            ${raw(closing)}
          </script>
        </body>
      </html>`,
  )
})

/** If the page has a window of its own, the window that opened it closes it after this message. */
const closing = `
function tell() {
  var text = JSON.stringify({ type: 'closeWindow' })
  if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text)
  else parent.postMessage(text, '*')
}
document.getElementById('cancel').addEventListener('click', tell)`

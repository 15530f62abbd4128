/*
 * Wraps a title and a body in the HTML document shared by the partner's pages, with header, menu,
 * footer and styles. The request decides which parts show: siteOf gives the prefix for links and
 * showsMenu whether the menu appears. The page's script defines `tell` ahead of the body, so
 * scripts inside a body can call it while the page loads. Buttons need no script of their own:
 * their `data-tell` holds JSON made by telling, and one click listener on the document passes it
 * on.
 */
import { html, raw } from 'hono/html'
import type { BackEndContext } from '../../world'
import { showsMenu, siteOf } from '../visit'
import { styles } from './styles'

type Markup = ReturnType<typeof html>
type Page = {
  title: string
  /**
   * Built with `html`, so it goes into the page as markup; a plain string would be escaped.
   */
  body: Markup
  /** Pages that an app shows alone have their own way back to the markets. */
  hasHeader?: boolean
  status?: 200 | 401 | 404
}

/**
 * Pairs of path and label. The footer reuses them and adds the logout and the shop owners' area.
 */
const menu = [
  ['/mercados', 'Mercados'],
  ['/pedidos', 'Pedidos'],
  ['/ajuda', 'Ajuda'],
  ['/prime', 'Prime'],
] as const

/** Sends the message in a pressed button's `data-tell` to the app. */
const script = `
function tell(message) {
  var text = JSON.stringify(message)
  if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text)
  else parent.postMessage(text, '*')
}
document.addEventListener('click', function (event) {
  var button = event.target.closest('[data-tell]')
  if (button) tell(JSON.parse(button.dataset.tell))
})`

/** A page of the partner's site. It sends no referrer to the pages that it links to. */
export function sitePage(context: BackEndContext, { title, body, hasHeader = false, status = 200 }: Page) {
  const site = siteOf(context)
  const hasMenu = showsMenu(context)
  // The path within the site, such as `/pedidos/` for `/x/grocery-site/pedidos/`. Comparing by
  // prefix marks the menu entry with or without a slash at the end, and on deeper pages too.
  const path = context.req.path.slice(site.length)
  return context.html(
    html`<!doctype html>
      <html lang="pt-BR">
        <head>
          <meta charset="utf-8" />
          <meta name="viewport" content="width=device-width, initial-scale=1" />
          <meta name="referrer" content="no-referrer" />
          <title>${title} | Fennu Mercado</title>
          <style>
            ${raw(styles)}
          </style>
        </head>
        <body>
          ${
            (hasHeader || hasMenu) &&
            html`<header>
              ${
                !path.startsWith('/mercados') &&
                html`<a href="${site}/mercados" aria-label="Voltar aos mercados">${raw(arrow)}</a>`
              }
              <b>${title}</b>
            </header>`
          }
          ${
            hasMenu &&
            html`<nav>
              ${menu.map(
                ([link, name]) =>
                  html`<a href="${site}${link}" ${path.startsWith(link) ? raw('aria-current="page"') : ''}
                    >${name}</a
                  >`,
              )}
            </nav>`
          }
          <script>
            ${raw(script)}
          </script>
          <main>${body}</main>
          <p id="told" role="status"></p>
          <footer id="footer">
            ${[...menu, ['/logout', 'Sair'], ['/admin/', 'Área do lojista']].map(
              ([link, name]) => html`<a href="${site}${link}">${name}</a>`,
            )}
          </footer>
        </body>
      </html>`,
    status,
  )
}

const arrow =
  '<svg width="24" height="24" viewBox="0 0 24 24" fill="#fff"><path d="M20 11H7.800l5.600-5.600L12 4l-8 8 8 8 1.400-1.400L7.800 13H20z"/></svg>'

/** A message for the app, as the value of a button's `data-tell`. */
export const telling = (message: { type: string; data?: string }) => JSON.stringify(message)

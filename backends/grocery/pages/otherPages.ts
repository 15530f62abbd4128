/*
 * Builds the help page, the subscription page and the short notes used for messages such as a
 * missing page. Their buttons don't act themselves: each carries a message from telling in
 * `data-tell`, which the layout's script sends to the app. Ordinary links lead to other pages of
 * the site.
 */
import { html } from 'hono/html'
import { money } from '../../catalogue/money'
import type { BackEndContext } from '../../world'
import { plan } from '../plan'
import { showsMenu, siteOf } from '../visit'
import { sitePage, telling } from './layout'

/**
 * Pairs of question and answer; `as const` keeps them typed as pairs, so both parts are known to
 * exist when they are taken apart.
 */
const questions = [
  [
    'Quando meu pedido chega?',
    'No horário que você escolhe ao finalizar a compra. Cada mercado mostra o próximo horário livre.',
  ],
  ['E se faltar um produto?', 'Quem separa o pedido procura um parecido, e você só paga pelo que recebe.'],
  ['Posso trocar o endereço?', 'Sim, até o mercado começar a separar o pedido.'],
  ['Como peço o dinheiro de volta?', 'Fale com a gente em até 24 horas depois da entrega.'],
] as const

/**
 * The back button shows only along with the menu, because an app that hides the menu has its own
 * way back. The quotes in the JSON of `data-tell` are escaped by `html`, and the browser restores
 * them before the script parses it.
 */
export const helpPage = (context: BackEndContext) =>
  sitePage(context, {
    title: 'Central de Ajuda',
    body: html`<h1>Como podemos ajudar?</h1>
      ${questions.map(
        ([question, answer]) =>
          html`<details>
            <summary>${question}</summary>
            <p>${answer}</p>
          </details>`,
      )}
      <h2>Fale com a gente</h2>
      <div class="stack">
        <button data-tell="${telling({ type: 'openUrl', data: 'https://ajuda.fennumarket.example/chat' })}">
          Abrir o chat no navegador
        </button>
        <a class="button plain" href="${siteOf(context)}/logout">Sair da conta do mercado</a>
        <a class="button plain" href="${siteOf(context)}/admin/">Área do lojista</a>
      </div>
      <h2>Já resolveu?</h2>
      <div class="stack">
        ${
          showsMenu(context) &&
          html`<button class="plain" data-tell="${telling({ type: 'back' })}">Voltar</button>`
        }
        <button class="plain" data-tell="${telling({ type: 'closeWindow' })}">Fechar a ajuda</button>
      </div>`,
  })

/**
 * The plan's amounts are in reais while `money` takes cents, so 24.9 is passed as 2490. Without
 * any benefit in the plan, the minimum order falls back to zero.
 */
export const planPage = (context: BackEndContext) =>
  sitePage(context, {
    title: 'Fennu Dorer',
    body: html`<div class="middle">
        <h1>Frete grátis em todas as compras</h1>
        <p class="grey">a partir de ${money(100 * (plan.benefits[0]?.minOrderValue ?? 0))}</p>
        <p class="total" style="justify-content:center">${money(100 * plan.price)} por mês</p>
        <p>No primeiro mês, ${money(100 * plan.promotion.value)}. Cancele quando quiser.</p>
      </div>
      <div class="stack">
        <button data-tell="${telling({ type: 'prime_signup_mercadofennu' })}">
          Testar grátis por ${plan.trialInterval} dias
        </button>
      </div>`,
  })

/** A page with a short message and a link. */
export const notePage = (context: BackEndContext, title: string, text: string, status?: 404) =>
  sitePage(context, {
    title,
    status,
    body: html`<div class="middle">
      <h1>${title}</h1>
      <p>${text}</p>
      <div class="stack"><a class="button" href="${siteOf(context)}/mercados">Ver mercados</a></div>
    </div>`,
  })

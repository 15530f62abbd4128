/** The simulated shell's checkout: the cookies that it got, and buttons to place the order or go back. */
export function checkoutPage(
  cookies: object,
  { onBack, onOrder }: { onBack: () => void; onOrder: () => Promise<string | undefined> },
) {
  const page = document.createElement('main')
  page.className = 'checkout'
  const list = document.createElement('dl')
  for (const [name, value] of Object.entries(cookies)) {
    const [term, text] = [document.createElement('dt'), document.createElement('dd')]
    term.textContent = name
    text.textContent = typeof value === 'string' ? value : JSON.stringify(value)
    list.append(term, text)
  }
  const refusal = document.createElement('p')
  refusal.role = 'alert'
  const order = button('pedido feito', async () => {
    order.disabled = true
    refusal.textContent = (await onOrder()) ?? ''
    order.disabled = false
  })
  page.append(list, refusal, order, button('voltar', onBack))
  return page
}

function button(label: string, onPress: () => unknown) {
  const element = document.createElement('button')
  element.textContent = label
  element.onclick = onPress
  return element
}

import { Tab, Tabs, Text, type TabProps, type TabsProps } from '../../../src/design_kit'
import type { Specimens } from '../specimen'

const pane = (text: string) => (
  <Text size="sm" style={{ padding: 10 }}>
    {text}
  </Text>
)
const details = ['Descrição', 'Ficha Técnica', 'Avaliações', 'Características']
const payments = [
  ['Cartão de Crédito', 'icon-credit-card'],
  ['Boleto', 'icon-bank-slip'],
  ['Cartão da Loja', 'icon-brand-card'],
] as const
const products = ['phone/2f6fd0', 'tv/222222', 'fridge/c9ccd1', 'sofa/8a4b2f', 'phone/c8312b'] as const

export const specimens: Specimens = {
  'default, the headings share the bar': tabs(
    { spacing: 'sm' },
    details.slice(0, 3).map((heading) => ({ heading })),
  ),
  'four headings in a narrow bar': tabs(
    {},
    details.map((heading) => ({ heading })),
  ),
  'with icons, the bar scrolls': tabs(
    { justify: false },
    payments.map(([heading, icon]) => ({ heading, icon })),
  ),
  'inline, with icons, bordered': tabs(
    { variant: 'inline', bordered: true, initialPage: 1 },
    payments.slice(0, 2).map(([heading, icon]) => ({ heading, icon })),
  ),
  secondary: tabs({ variant: 'secondary' }, [{ heading: 'Retire na Loja' }, { heading: 'Receba em Casa' }]),
  'secondary, with pictures': tabs(
    { variant: 'secondary', justify: false },
    products.slice(0, 4).map((picture, index) => ({
      heading: ['Celulares', 'TVs', 'Geladeiras', 'Sofás'][index],
      image: `/pictures/${picture}.svg`,
      imageActive: `/pictures/${picture.replace(/\w+$/, 'f2a27c')}.svg`,
    })),
  ),
  'terciary, numbered': tabs(
    { variant: 'terciary', justify: false },
    products.map((picture, index) => ({
      heading: `${index + 1}`,
      backgroundImage: `/pictures/${picture}.svg`,
      numbered: index < 3,
    })),
  ),
}

function tabs(props: TabsProps, headings: TabProps[]) {
  return (
    <Tabs {...props}>
      {headings.map((tab, index) => (
        <Tab key={String(tab.heading)} {...tab}>
          {pane(`${details[index % 3]}: entrega rápida e troca fácil em todas as lojas da rede.`)}
        </Tab>
      ))}
    </Tabs>
  )
}

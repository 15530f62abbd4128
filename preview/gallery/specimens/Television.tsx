import { BannerLiveProduct, ZembaProgrammingGuide } from '../../../src/content_blocks'
import { addingValuesOnDate } from '../../../src/core/formats'
import type { Specimens } from '../specimen'

const shows = [
  { schedule: '00:00', scheduleEnd: '12:00', scheduleTitle: 'Casa em Ordem', presenter: 'Marina Alves' },
  { schedule: '12:00', scheduleEnd: '20:00', scheduleTitle: 'Cozinha Prática', presenter: 'Rui Prado' },
  { schedule: '20:00', scheduleEnd: '23:59', scheduleTitle: 'Noite de Ofertas', presenter: 'Bia Moura' },
].map((show, index) => ({
  ...show,
  _id: show.schedule,
  image: `/pictures/${['sofa', 'coffee', 'tv'][index]}/6e00d6.svg`,
  scheduleSummary: 'Produtos escolhidos pelo nosso time, com demonstração ao vivo e preços só do programa.',
}))
const week = Array.from({ length: 7 }, (_day, index) => ({
  _id: String(index),
  scheduleDate: addingValuesOnDate(new Date(), index - 2, 'days').slice(0, 10),
  children: shows,
}))

export const specimens: Specimens = {
  'on air now': <BannerLiveProduct data={{ extraParams: { chave: 'tv' } }} configs={{}} />,
  'a week of programmes': <ZembaProgrammingGuide>{week}</ZembaProgrammingGuide>,
  'a day without programmes': (
    <ZembaProgrammingGuide>{[{ scheduleDate: '17/12/2026', children: [] }]}</ZembaProgrammingGuide>
  ),
}

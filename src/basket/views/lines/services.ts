/*
 * Turns a service code and an option code into a title and an icon name for a basket line.
 * describeService finds the service in a fixed table, then the option among that service's titles.
 * If either lookup fails, the title is built from the service code, so a known service with an
 * unlisted option keeps its icon but loses its proper title.
 */
import { changeCase } from '../../store/changeCase'

/**
 * The single title sits under DEFAULT, so it is found only when the option code is exactly that.
 */
const installation = (title: string, drawing?: string) => ({ drawing, titles: { DEFAULT: title } })

type Service = { drawing?: string; titles: Record<string, string> }
/** The services that can go with a product. */
const services: Record<string, Service> = {
  GARANTIA_ESTENDIDA: {
    drawing: 'garantia_estendida',
    titles: {
      '1_ANO': '12 meses de garantia',
      '2_ANOS': '24 meses de garantia',
      '3_ANOS': '36 meses de garantia',
    },
  },
  ROUBO_FURTO: { drawing: 'roubo_furto', titles: { '1_ANO': '12 meses de proteção' } },
  INSTALACAO_AR_CONDICIONADO: installation('Instalação de ar condicionado', 'instalacao_ar_cond'),
  INSTALACAO_SIDE_BY_SIDE: installation('Instalação de side by side', 'instalacao_side_by_side'),
  INSTALACAO_GELADEIRA: installation('Instalação de geladeira', 'instalacao_side_by_side'),
  INSTALACAO_TV_ATE_46: installation('Instalação de TV até 46', 'instalacao_side_by_side'),
  INSTALACAO_TV_ACIMA_46: installation('Instalação de TV acima de 46', 'instalacao_side_by_side'),
  MONTAGEM_MOVEL: installation('Montagem de móvel', 'instalacao_furniture'),
  INSTALACAO_LAVADORA_ROUPA: installation('Instalação de lavadoura de roupa'),
}

/**
 * Reads own keys only: a code such as "constructor" gives undefined instead of a member inherited
 * from Object.prototype.
 */
const own = <Value>(table: Record<string, Value>, key: string) =>
  Object.hasOwn(table, key) ? table[key] : undefined

/** The name of a service with the chosen option, and its icon. An unknown service is named after its code. */
export function describeService({ id, optionId }: { id: string; optionId: string }) {
  const service = own(services, id)
  // ROUBO_FURTO reaches changeCase as "ROUBO FURTO"; an empty id becomes "serviço".
  const code = changeCase('capitalize', id.replaceAll('_', ' ') || 'serviço')
  return {
    isKnown: Boolean(service),
    title: own(service?.titles ?? {}, optionId) ?? code,
    drawing: service?.drawing ?? '',
  }
}

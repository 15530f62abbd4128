import { backEnd } from './world'

/** Whether a delivery option reaches a postal code: yes is an empty answer. The far north is out of reach. */
export const freight = backEnd().get('/freight-option/:option', (context) =>
  /^69/.test(context.req.query('cep') ?? '')
    ? context.json({ httpStatusCode: 422, message: 'Não atendido' })
    : context.body(null, 204),
)

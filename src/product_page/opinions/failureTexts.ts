/** Shown when a form could not be sent. */
export const somethingWrong = 'Hmm, alguma coisa deu errado. Mas não se preocupe, já estamos corrigindo.'

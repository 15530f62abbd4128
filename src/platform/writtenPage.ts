const policy = "script-src 'none'; object-src 'none'"

/** Markup as a page, in the app's type where it has none. It may come from elsewhere: its scripts run only when wished. */
export const writtenPage = (markup: string, scripts: boolean) =>
  scripts
    ? markup
    : `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<meta http-equiv="Content-Security-Policy" content="${policy}">
<style>:where(html){font-family:Roboto,Helvetica,Arial,sans-serif}</style>${markup}`

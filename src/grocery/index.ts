export { groceryAnalytics } from './analytics'
export { TukOvra } from './entry/TukOvra'
export { TukOvraEcommerce } from './partner_page/TukOvraEcommerce'

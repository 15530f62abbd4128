export { TukOvra } from './entry/TukOvra'
export { TukOvraEcommerce } from './partner_page/TukOvraEcommerce'

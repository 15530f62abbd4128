import type { BackEndName } from '../../backends/backEnds'

/** The back end and the path for each address in the feed's settings. */
const places: Record<string, [BackEndName, path: string]> = {
  quessal_endpoint: ['search', '/search'],
  product_cell_endpoint: ['offers', '/product_cells_by_ids'],
  product_endpoint: ['explore', '/product'],
  seller_endpoint: ['explore', '/seller'],
  onboarding_endpoint: ['explore', '/tutorial'],
  customer_clusters_endpoint: ['explore', '/profiles'],
  freight_endpoint: ['freight', '/delivery'],
  customer_endpoint: ['customers', '/customer'],
  address_endpoint: ['postal-codes', '/cep'],
  vorla_endpoint: ['events', ''],
}

/** The shell's settings for the explore feed. */
export const exploreSettings = (backEnds: string) => ({
  ...Object.fromEntries(
    Object.entries(places).map(([name, [host, path]]) => [name, `${backEnds}/${host}${path}`]),
  ),
  api_key: 'cHJldmlldzpwcmV2aWV3',
  use_ian_recommendations: true,
  appVersion: '3.76.2',
  appBuildNumber: '110000806',
})

import type { BackEndName } from '../../backends/backEnds'

/** The feed's own names for its back ends' addresses, each as a back end and the path there. */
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

/** What the shell knows of the explore feed. */
export const exploreSettings = (backEnds: string) => ({
  ...Object.fromEntries(
    Object.entries(places).map(([name, [host, path]]) => [name, `${backEnds}/${host}${path}`]),
  ),
  api_key: 'cHJldmlldzpwcmV2aWV3',
  use_ian_recommendations: true,
  appVersion: '3.76.2',
  appBuildNumber: '110000806',
})

import type { BlockConfigs } from '../../../content_engine'

/** The space that grids keep, in points. */
export const gridSpacing = (configs?: BlockConfigs) => Number(configs?.zemba_grid_spacing) || 12

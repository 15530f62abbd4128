import { SlidingLayer } from '../../design_kit'
import { FilterScreen } from '../filters/FilterScreen'
import { closeFilters } from './state/filterActions'
import { useHotsitePage, useHotsiteState } from './state/HotsitePage'

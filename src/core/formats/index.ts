export { getTextStyled } from './brandCase'
export { writeDate } from './dates'
export { timeUuid } from './timeUuid'

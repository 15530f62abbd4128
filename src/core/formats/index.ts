export { getTextStyled } from './brandCase'
export { writeDate } from './dates'
export { groupedNumber } from './groupedNumber'
export { timeUuid } from './timeUuid'

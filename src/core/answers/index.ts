export { fieldsOf, listOf } from './fieldsOf'
export { readNumber, readRecord, readRecords, readText, readTexts, type Given } from './readAnswer'
export { fieldsOf, listOf } from './readFields'

export { readNumber, readRecord, readRecords, readText, readTexts, type Given } from './readAnswer'
export { fieldsOf, listOf, mapOf, recordOf } from './readFields'

export {
  readId,
  readNumber,
  readRecord,
  readRecords,
  readText,
  readTexts,
  type Given,
  type Id,
} from './readAnswer'
export { fieldsOf, listOf, mapOf, recordOf, type Readers } from './readFields'

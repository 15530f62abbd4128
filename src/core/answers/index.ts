export { readNumber, readRecord, readRecords, readText, readTexts, type Given } from './readAnswer'

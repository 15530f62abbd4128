/*
 * Shows tabs that each hold a selection of products with a picture. The selections are plain
 * objects passed as children, not elements.
 */
import { ZembaTabShowcase } from '../../../src/content_blocks'
import { BrandManager } from '../../../src/core/brand'
import { failing, waiting } from '../playStates'
import type { Specimens } from '../specimen'

const configs = { brand: BrandManager.brand }
/**
 * The title goes into the path as it is, so a slash in it would add a segment to the path.
 */
const picture = (colour: string, shape: string, title: string) =>
  `/pictures/banner/750x300/${colour}/${shape}/${title}/escolhidos a dedo.svg`
const mother = {
  showcaseTitle: 'Mãe',
  tabProd1: '1291000',
  tabProd2: '1291100',
  tabProd3: '1291200',
  tabProd4: '1291300',
  imgMobile: picture('c8312b', 'coffee', 'Para a mãe'),
  imgUrl: 'hotsite/dia-das-maes',
}
const father = {
  showcaseTitle: 'Pai',
  tabProd1: '1291201',
  tabProd2: '1291002',
  imgMobile: picture('2f6fd0', 'bike', 'Para o pai'),
}

/**
 * The loading specimen replaces just the first product of a copy of mother; her other three ids
 * stay. The last keeps father's title and picture, and its second id is failing.
 */
export const specimens: Specimens = {
  'two selections': (
    <ZembaTabShowcase configs={configs} selectTitle="Presentes para" verticalSpace>
      {[mother, father]}
    </ZembaTabShowcase>
  ),
  'a selection that loads': (
    <ZembaTabShowcase configs={configs} selectTitle="Presentes para">
      {[{ ...mother, tabProd1: waiting }, father]}
    </ZembaTabShowcase>
  ),
  'a selection without products': (
    <ZembaTabShowcase configs={configs}>{[{ ...father, tabProd1: '', tabProd2: failing }]}</ZembaTabShowcase>
  ),
}

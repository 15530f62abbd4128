/*
 * Frames the published departments and picks their layout by brand. The `looks` table decides on
 * the component, the title and the action, and published texts fill in where the brand has none.
 * The three layouts take the same props, so this component can create whichever it gets without
 * knowing it. A press travels from the layout to openDepartment with the opener made here.
 */
import { createElement, type ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { BrandContainer } from '../../../brand_views'
import { PublicationLabel, textsOf, type BlockConfigs, type FlexTessikModel } from '../../../content_engine'
import type { ComponentData } from '../../../core/api'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { useOpener } from '../../../core/links'
import { openDepartment, type Department, type DepartmentsProps } from './Department'
import { DepartmentGrid } from './DepartmentGrid'
import { DepartmentList } from './DepartmentList'
import { DepartmentPictures } from './DepartmentPictures'

/** The shop's main departments, each brand's in its own way. */
export function TopDepartments({ data, configs, item, style, delay }: TopDepartmentsProps) {
  const open = useOpener(configs)
  if (!data?.departments?.length) return null
  // These fallbacks apply where the component publishes no colours of its own.
  const { containerTitle, backgroundColor = '#f4f4f4', textColor = 'black' } = textsOf(data.component)
  // The brand's title wins over the published one; of the four brands, just pilo has none and
  // shows containerTitle.
  const { layout, title = containerTitle, actionTitle } = looks[BrandManager.brand]
  // The action needs both a text from the brand and this link; without either, no handler is
  // passed.
  const { link } = textsOf(data, 'link')
  return (
    <>
      <PublicationLabel configs={configs} model={item} />
      <BrandContainer
        title={title}
        actionTitle={actionTitle}
        onActionPress={actionTitle && link ? () => open({ deeplink: link }) : undefined}
        delay={delay}
        innerContainerType="flat"
        style={[style, { backgroundColor: 'white' }]}
      >
        {createElement(layout(), {
          departments: data.departments,
          backgroundColor,
          textColor,
          onPress: (department) => openDepartment(open, department),
        })}
      </BrandContainer>
    </>
  )
}
type TopDepartmentsProps = {
  data?: { component?: ComponentData; link?: unknown; departments?: Department[] }
  configs?: BlockConfigs
  item?: FlexTessikModel
  style?: StyleProp<ViewStyle>
  delay?: number
}

/**
 * `layout` returns a component instead of drawing one. It gives the same one at each render, so
 * React keeps what is mounted below it.
 */
type Look = { layout: () => (props: DepartmentsProps) => ReactNode; title?: string; actionTitle?: string }
const grid: Look = {
  layout: () => DepartmentGrid,
  title: 'compre por departamento',
  actionTitle: 'ver todos os departamentos',
}
/**
 * Typed by BrandKey, so a new brand does not compile until it has a look.
 */
const looks: Record<BrandKey, Look> = {
  ovra: grid,
  teka: { layout: () => DepartmentList, title: 'LOJAS', actionTitle: 'Ver todos' },
  pilo: { layout: () => DepartmentPictures },
  vrun: grid,
}

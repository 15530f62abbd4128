import type { ReactNode } from 'react'
import { Pager } from '../../content_engine'
import { screenWidth } from '../../platform/screenSize'

/** Steps side by side, which slide to the current one. The others are drawn only with `onlyHide`. */
export const MultiStep = ({
  steps,
  currentStep,
  containerPadding = 1,
  width = screenWidth() * containerPadding,
  onlyHide = false,
}: MultiStepProps) => (
  <Pager
    pages={steps}
    index={currentStep}
    pageWidth={width}
    renderPage={(step, position) => (onlyHide || position === currentStep ? step : null)}
  />
)
type MultiStepProps = {
  steps: ReactNode[]
  currentStep: number
  /** The share of the screen's width that a step takes. */
  containerPadding?: number
  width?: number
  onlyHide?: boolean
}

import { FadeIn, type FadeInProps } from '../../brand_views'

/** Fades a block in when it appears. */
export const Fade = (props: Partial<FadeInProps>) => <FadeIn visible {...props} />

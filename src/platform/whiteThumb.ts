/** A white knob for a platform switch, on and off. */
export const whiteThumb = { thumbColor: 'white' }

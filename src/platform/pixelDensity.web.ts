/** That of the phone that the preview plays, whatever display shows it. */
export const pixelDensity = () => 3

/** A colour such as "#336699" with the amount added to each channel; a negative amount darkens. */
export const lightenDarkenColor = (color: string, amount: number) =>
  color.replace(/[0-9a-f]{2}/gi, (channel) =>
    Math.min(255, Math.max(0, parseInt(channel, 16) + Math.round(amount)))
      .toString(16)
      .padStart(2, '0'),
  )

/** How a picture lies in its frame: enlarged by the scale about the frame's centre, then moved. */
export type Zoom = { scale: number; x: number; y: number }
type Size = { width: number; height: number }
type Point = { x: number; y: number }

export const whole: Zoom = { scale: 1, x: 0, y: 0 }
const largest = 5

/** Enlarges by a factor; what lies under a point of the frame stays there. */
export function zoomAt({ scale, x, y }: Zoom, factor: number, point: Point, frame: Size): Zoom {
  const next = Math.min(largest, Math.max(0.7, scale * factor))
  const [fromCentreX, fromCentreY] = [point.x - frame.width / 2, point.y - frame.height / 2]
  const growth = next / scale
  return {
    scale: next,
    x: fromCentreX - (fromCentreX - x) * growth,
    y: fromCentreY - (fromCentreY - y) * growth,
  }
}

/** The nearest zoom at which the picture is no smaller than its frame and shows nothing beside it. */
export function withinFrame({ scale, x, y }: Zoom, { width, height }: Size): Zoom {
  if (scale <= 1) return whole
  const within = (distance: number, side: number) => {
    const most = (side * (scale - 1)) / 2
    return Math.max(-most, Math.min(most, distance))
  }
  return { scale, x: within(x, width), y: within(y, height) }
}

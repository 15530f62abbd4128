/*
 * Lets the customer choose an image file, shrinks it on a canvas and gives it an address within
 * the page. That address is later fetched to put the picture's bytes into a form.
 */
import type { PickedPicture, PictureSource } from './pickPicture'

/** The browser's own choice of files; a phone's browser offers its camera there. */
export async function pickPicture(source: PictureSource, maxSide = 500): Promise<PickedPicture | undefined> {
  const file = await chooseFile(source)
  if (!file) return undefined
  // Only PNG keeps its type; any other image is drawn anew as JPEG.
  const type = file.type === 'image/png' ? 'image/png' : 'image/jpeg'
  const picture = await smaller(file, maxSide, type)
  return { uri: URL.createObjectURL(picture), fileName: file.name, fileSize: picture.size, type }
}

export async function appendPicture(form: FormData, field: string, { uri, fileName }: PickedPicture) {
  const picture = await fetch(uri)
  form.append(field, await picture.blob(), fileName)
}

const chooseFile = (source: PictureSource) =>
  new Promise<File | undefined>((resolve) => {
    const input = document.createElement('input')
    input.type = 'file'
    input.accept = 'image/*'
    if (source === 'camera') input.capture = 'environment'
    input.onchange = () => resolve(input.files?.[0])
    // Without this the promise would stay open when the customer closes the choice of files.
    input.oncancel = () => resolve(undefined)
    input.click()
  })

async function smaller(file: File, maxSide: number, type: string) {
  const picture = await createImageBitmap(file)
  // A picture of 4000 by 3000 with a limit of 500 gets the scale 0.125 and becomes 500 by 375; the
  // 1 keeps small ones from being enlarged.
  const scale = Math.min(1, maxSide / Math.max(picture.width, picture.height))
  const canvas = new OffscreenCanvas(picture.width * scale, picture.height * scale)
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height)
  return canvas.convertToBlob({ type })
}

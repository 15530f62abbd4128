import { PermissionsAndroid } from 'react-native'
import { launchCamera, launchImageLibrary } from 'react-native-image-picker'
import { osName } from './os'

/** A picture on the device. */
export type PickedPicture = { uri: string; fileName?: string; fileSize?: number; type?: string }
export type PictureSource = 'camera' | 'library'

/** Lets the customer take or choose a picture, which comes with no side longer than the given one; none when called off. */
export async function pickPicture(source: PictureSource, maxSide = 500): Promise<PickedPicture | undefined> {
  // Where the app's manifest names this permission, the camera opens only once it is given.
  if (source === 'camera' && osName === 'android')
    await PermissionsAndroid.request('android.permission.CAMERA')
  const launch = source === 'camera' ? launchCamera : launchImageLibrary
  const wishes = { mediaType: 'photo', quality: 1, maxWidth: maxSide, maxHeight: maxSide } as const
  const { assets, errorCode, errorMessage } = await launch(wishes)
  if (errorCode) throw new Error(errorMessage || errorCode)
  const { uri, fileName, fileSize, type } = assets?.[0] ?? {}
  return uri ? { uri, fileName, fileSize, type } : undefined
}

/** Puts a picture into a form that is to be sent. */
export async function appendPicture(form: FormData, field: string, { uri, fileName, type }: PickedPicture) {
  const address = osName === 'android' ? uri : uri.replace('file://', '')
  const files = form as PhoneForm
  files.append(field, { uri: address, name: fileName ?? 'foto.jpg', type: type ?? 'image/jpeg' })
}
/** A phone reads the file itself, by its address. */
type PhoneForm = { append: (field: string, file: object) => void }

import { showAlert } from './alert'
import { pickPicture, type PickedPicture, type PictureSource } from './pickPicture'

/** The texts of the question where the picture is to come from. */
type PictureQuestion = Record<PictureSource | 'title' | 'cancel', string>

/** Asks whether to take a picture or to choose one, and goes on with that; gives none when the customer calls it off. */
export const askForPicture = (texts: PictureQuestion, maxSide?: number) =>
  new Promise<PickedPicture | undefined>((resolve, reject) => {
    const giveNone = () => resolve(undefined)
    const pick = (source: PictureSource) => void pickPicture(source, maxSide).then(resolve, reject)
    showAlert(
      texts.title,
      undefined,
      [
        { text: texts.cancel, style: 'cancel', onPress: giveNone },
        { text: texts.library, onPress: () => pick('library') },
        { text: texts.camera, onPress: () => pick('camera') },
      ],
      { cancelable: true, onDismiss: giveNone },
    )
  })

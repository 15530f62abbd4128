/*
 * Follows a picture question from the pressed button through the image picker to the promise's
 * result. Each case presses a button by its text in a mocked Alert, and both stubbed launchers
 * answer at once with that case's object.
 */
import { Alert, type AlertButton } from 'react-native'
import { startPhone } from '../../testing/phone'
import { askForPicture } from './askForPicture'

const texts = { title: 'Enviar foto', camera: 'Tirar', library: 'Buscar', cancel: 'Voltar' }
const picture = { uri: 'file:///1.jpg', fileSize: 48_213, fileName: '1.jpg', type: 'image/jpeg' }

// The first case's width must not come back, as only uri, fileName, fileSize and type are passed
// on.
test.each([
  ['the picture taken', 'Tirar', { assets: [{ ...picture, width: 500 }] }, picture],
  ['none when called off', 'Buscar', { didCancel: true }, undefined],
  ['none when the question is called off', 'Voltar', {}, undefined],
  ['a failure', 'Tirar', { errorCode: 'permission', errorMessage: 'Sem câmera' }, 'Sem câmera'],
])('gives %s', async (_case, pressed, answer, expected) => {
  const { shell } = startPhone()
  const wishes: unknown[] = []
  const launch = (wish: object, give: (answer: object) => void) => {
    wishes.push(wish)
    give(answer)
  }
  shell.modules.ImagePicker = { launchCamera: launch, launchImageLibrary: launch }
  jest
    .spyOn(Alert, 'alert')
    .mockImplementation((_title, _message, buttons: AlertButton[] = []) =>
      buttons.find(({ text }) => text === pressed)?.onPress?.(),
    )
  const given = askForPicture(texts).catch(({ message }: Error) => message)
  expect(await given).toEqual(expected)
  // Pressing 'Voltar' must settle the promise without opening the picker; the other buttons open
  // it with the default side of 500.
  const isAsked = pressed !== 'Voltar'
  expect(wishes).toMatchObject(isAsked ? [{ maxWidth: 500, maxHeight: 500 }] : [])
})

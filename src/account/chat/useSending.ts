/*
 * Turns the customer's input into requests to the chat's service. Texts and photos share one path:
 * a body and a local copy are made together, and the outbox shows the copy while it runs the
 * delivery. The call for mediation skips the outbox, so it shows no copy and reports its own
 * failure. Work that waits for the customer takes the customer's signal beforehand, and stops if
 * that has been aborted.
 */
import { tellRefusedStep } from '../../brand_views'
import { useWrittenState } from '../../core/loading'
import { showAlert } from '../../platform/alert'
import { askForPicture } from '../../platform/askForPicture'
import type { PickedPicture } from '../../platform/pickPicture'
import { useAccount } from '../session/AccountContext'
import { customerSignal } from '../session/customerSignal'
import { bugsNag, noteFailure } from '../session/notes'
import { sendMessage, sendPhoto } from './chatRequests'
import { createBodyMessage, getRandomFileName, MSG_COMMAND, MSG_TYPE, type OutgoingMessage } from './outgoing'
import { post, today } from './outbox'
import type { useChat } from './useChat'

/** Sends what the customer writes: a text, a photo, or the call for the store's own staff. */
export function useSending({ state, days, name, change, refresh }: ReturnType<typeof useChat>) {
  const { configs } = useAccount()
  const [isMediating, setMediating, readMediating] = useWrittenState(false)
  // The latest message's type, outgoing ones included, is passed on to the next local copy.
  // Without one, createBodyMessage uses 'SELLER'.
  const lastType = days[0]?.data.at(-1)?.type
  const { chat } = state
  const { orderId = 'null', deliveryId = 'null' } = chat ?? {}

  /** Shows a message at once and sends it, even if the chat is closed meanwhile. */
  function send({ bodyMessage, sendingMessage }: OutgoingMessage, photo?: PickedPicture) {
    async function deliver(signal: AbortSignal) {
      bugsNag('ChatOff', { function: 'sendMessage', messageType: bodyMessage.messageType })
      try {
        // The photo goes first, because the answer to its upload is the message's content. If the
        // upload fails, no message is sent, and a retry runs both steps again.
        const message = photo && chat ? await sendPhoto(chat, photo, signal) : bodyMessage.message
        await sendMessage(configs, { ...bodyMessage, message }, signal)
      } catch (failure) {
        if (!signal.aborted)
          noteFailure('ChatOff', `sendMessage / ${photo ? 'FILE' : 'TEXT'} MESSAGE`, failure)
        // The outbox needs the rejection to mark the message as failed, which is what lets
        // postAgain retry it.
        throw failure
      }
    }
    // Tells a repeated text from its earlier twin: if an 'oi' with id 5 is already shown, only an
    // 'oi' with an id outside this set can count as the arrival of the new one.
    const known = new Set(state.days.flatMap(({ data }) => data.map(({ id }) => id)))
    void post({ chat: name, day: today(), message: sendingMessage, known, deliver })
  }

  function sendText(message: string) {
    const body = { command: MSG_COMMAND.NOTIFICATE, deliveryId, message, messageType: MSG_TYPE.TEXT, orderId }
    send(createBodyMessage(body, undefined, lastType))
  }

  async function attachPhoto() {
    const step = 'selectAttachTapped / showImagePicker'
    // Taken before the picker opens, as a signal taken afterwards could already belong to the next
    // customer.
    const customer = customerSignal()
    try {
      const picture = await askForPicture(question, 500)
      if (!picture) {
        bugsNag('ChatOff', { function: step, description: 'Usuário cancelou photo picker' })
        return
      }
      // The customer may have changed while the photo was being chosen.
      if (customer.aborted) return
      const name = `foto_${getRandomFileName()}.JPG`
      // The local uri lets the copy show the picture before it is uploaded. A filled href also
      // makes the outbox match this message with any new photo instead of comparing texts.
      const attachment = { name, href: picture.uri, size: picture.fileSize }
      const body = {
        command: MSG_COMMAND.NOTIFICATE,
        deliveryId,
        message: name,
        messageType: MSG_TYPE.FILE,
        orderId,
      }
      // The name and type come after the spread to replace the picture's own, so the upload
      // carries the same name as the message.
      const photo = { ...picture, fileName: name, type: 'image/jpeg' }
      send(createBodyMessage(body, attachment, lastType), photo)
    } catch {
      // Covers choosing and preparing the photo. A failed delivery doesn't end up here, because
      // send doesn't wait for it.
      bugsNag('ChatOff', { type: 'error', function: step, description: 'Erro do ImagePicker' })
    }
  }

  async function mediate(customer: AbortSignal) {
    // Reads the value of this moment, since the alert's button keeps the isMediating of the render
    // that opened it.
    if (customer.aborted || readMediating()) return
    const message = 'inicio da mediacao automatica'
    const body = { command: MSG_COMMAND.MEDIATE, deliveryId, message, messageType: MSG_TYPE.MEDIATE, orderId }
    setMediating(true)
    bugsNag('ChatOff', { function: 'setMediation', url: configs?.url_pelmo, server: 'PELMO' })
    try {
      await sendMessage(configs, body, customer)
      // Cleared only after the service has taken the request. After a failure the offer stays, so
      // the customer can ask again.
      change(() => ({ help: undefined }))
      void refresh()
    } catch (failure) {
      noteFailure('ChatOff', 'setMediation', failure)
      if (!customer.aborted) tellRefusedStep()
    }
    // Reached after a failure too, as the catch doesn't throw again; otherwise askToMediate would
    // stay blocked.
    setMediating(false)
  }
  function askToMediate() {
    if (isMediating) return
    // Ties the answer to the customer who was asked: if another one is signed in by the time of
    // the 'sim', mediate does nothing.
    const customer = customerSignal()
    const buttons = [
      { text: 'voltar', style: 'cancel' as const },
      { text: 'sim', onPress: () => void mediate(customer) },
    ]
    showAlert('', state.help?.confirmMessage, buttons, { cancelable: false })
  }

  return { sendText, attachPhoto, askToMediate, isMediating }
}

const question = {
  title: 'Enviar foto',
  camera: 'Tirar uma foto agora',
  library: 'Buscar uma foto na galeria',
  cancel: 'Voltar',
}

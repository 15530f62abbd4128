import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'
import { basketStore } from '../store/basketStore'
import { createSecurityCodeInsertedAction } from '../store/payment'

const keep = (code: string) => void basketStore.dispatch(createSecurityCodeInsertedAction(code))

/** The card's security code. The store gets it only when it is complete, and loses it when the dialog closes. */
export function useSecurityCode(length = 0) {
  const [code, setCode] = useState('')
  useEffect(() => () => keep(''), [])

  function type(typed: string) {
    setCode(typed)
    if (typed.length !== length) return
    Keyboard.dismiss()
    keep(typed)
  }
  return { code, type, isWhole: length > 0 && code.length === length }
}

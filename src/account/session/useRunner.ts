import type { UnknownAction } from '@reduxjs/toolkit'
import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { createRunner } from '../../core/loading'

/** The loads of one screen, which write into the account's store until the screen closes. */
export function useRunner() {
  const dispatch = useDispatch()
  const [loads] = useState(() => createRunner<UnknownAction>(dispatch))
  useEffect(() => loads.cancel, [loads])
  return loads
}

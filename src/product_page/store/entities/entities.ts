import { combineReducers } from '@reduxjs/toolkit'
import { descriptions, hasUsed, offers, pages, pickUpStoreOffers, products, skus } from './catalogue'
import { freights } from './freights'
import { customerQuestions, questions } from './questions'
import { reviews } from './reviews'
import { store } from './stores'
import { suggestions } from './suggestions'
import { velkor } from './velkor'

/** What the back ends returned about products, with a flat map by id for each kind of data. */
export const entities = combineReducers({
  pages,
  products,
  descriptions,
  skus,
  offers,
  hasUsed,
  pickUpStoreOffers,
  reviews,
  questions,
  customerQuestions,
  velkor,
  freights,
  suggestions,
  store,
})

import type { ReviewPhoto } from '../../store/entities/reviewRecord'

/** The photos of a review, under the field names of its service. */
export const photoKeys = (photos: readonly ReviewPhoto[]) =>
  Object.fromEntries(
    photos.flatMap(({ Sizes }, place) => [
      [`photourl_${place + 1}`, Sizes?.thumbnail?.Url?.replace('https://', 'http://')],
      [`photocaption_${place + 1}`, `Foto ${place + 1}`],
    ]),
  ) as Readonly<Record<string, string | undefined>>

/** The selected attributes, under the field names of the service. */
export const tickedKeys = (features: Readonly<Record<string, boolean>>) =>
  Object.fromEntries(
    Object.entries(features).flatMap(([key, isTicked]) =>
      isTicked ? [[`contextdatavalue_${key}`, true]] : [],
    ),
  )

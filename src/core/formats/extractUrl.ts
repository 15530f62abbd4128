/** Every web address in a text; null when there is none. */
export const extractUrl = (text: string) =>
  text.match(/[\w@\-:%+.~#?&/=]{2,256}\.[a-z]{2,4}\b(?:\/[\w@\-:%+.~#?&/=]*)?/gi)

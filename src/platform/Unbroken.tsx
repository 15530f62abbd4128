/** Words within a text that stay on one line. */
export const Unbroken = ({ children }: { children: string }) => children.replaceAll(' ', '\u00a0')

/** What a customer saves is told in green; the brands' own greens are too pale for letters on white. */
export const readableGreen = '#1b7f3b'

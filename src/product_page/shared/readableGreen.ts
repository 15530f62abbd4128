/** The green for savings. The brands' own greens have too little contrast on white. */
export const readableGreen = '#1b7f3b'

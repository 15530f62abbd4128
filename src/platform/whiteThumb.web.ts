export const whiteThumb = { thumbColor: 'white', activeThumbColor: 'white' }

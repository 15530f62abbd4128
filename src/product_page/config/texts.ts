/** The page's texts, with the brand's name. */
export const textsOf = (brandName: string) => ({
  errorBoundary: {
    description: 'Aconteceu um problema ao carregar a página.',
    description2: 'Mas calma! É só ',
    btnText: 'tentar de novo',
  },
  usedNotification: { title: 'Esse produto é usado', description: 'Deseja continuar?' },
  components: {
    report: {
      successMessageHighLight: 'Prontinho, agora pode deixar que cuidaremos disso!',
      successMessage: `Obrigado por ajudar a gente e por fazer parte da família ${brandName}.`,
    },
  },
})

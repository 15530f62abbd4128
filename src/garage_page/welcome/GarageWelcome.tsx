import type { TextStyle, ViewStyle } from 'react-native'
import { Text, Touchable, View } from '../../design_kit'
import { CarSelectComponent } from '../../vertical_widgets'
import { useGaragePage } from '../GarageContext'
import { GaragePicture } from '../sections/GaragePicture'
import { GarageTitle } from '../sections/GarageTitle'

/** Welcomes whoever has no vehicle here yet, and asks for one. */
export function GarageWelcome() {
  const { isVisitor, logIn, add, isSaving } = useGaragePage()
  return (
    <View style={block}>
      <GarageTitle />
      <GaragePicture src="carro.png" height={200} />
      <Text size="xl" strong color="primary" textAlign="center" accessibilityRole="header">
        bem-vindo(a) à garagem
      </Text>
      <Text size="lg" strong color="dark" textAlign="center" style={subtitle}>
        feita pra quem aaama cuidar do carro!
      </Text>
      <Text size="md" textAlign="center" style={paragraph}>
        Aqui você vai encontrar muitas ofertas de produtos compatíveis com seu carro.
      </Text>
      <Text size="md" textAlign="center" style={paragraph}>
        Na dúvida do que comprar, a gente te ajuda :) É só salvar os dados do seu veículo na Garagem e
        aproveitar tudo que combina com ele, de autopeças a acessórios. Vamos lá?
      </Text>
      {isVisitor && (
        <Touchable accessibilityRole="link" onPress={logIn} style={{ marginBottom: 30 }}>
          <Text textAlign="center" style={question}>
            Já possui veículos salvos em sua garagem?{' '}
            <Text strong color="primary">
              {'faça\u00a0o\u00a0login'}
            </Text>
          </Text>
        </Touchable>
      )}
      <CarSelectComponent isSaving={isSaving} onSubmit={(choice) => add(choice)} />
    </View>
  )
}

const block: ViewStyle = { paddingTop: 30, paddingBottom: 45, paddingHorizontal: 12 }
const subtitle: TextStyle = { marginTop: 10, marginBottom: 20 }
const paragraph: TextStyle = { marginBottom: 30 }
const question: TextStyle = { padding: 10, lineHeight: 30 }

/*
 * Collects the grocery's basic controls, from texts and buttons to steps and a turning sign. Most
 * are drawn with fixed props and handlers that do nothing. Those that must answer to a press get
 * their value from outside, so two small helpers hold it for them: one passes a value and its
 * setter to a render function, the other wraps a text field.
 */
import { useState, type ReactNode } from 'react'
import { View } from 'react-native'
import { Option, Select } from '../../../src/design_kit'
import { maskCep } from '../../../src/offers'
import { Button } from '../../../src/grocery/ui/Button'
import { Checkbox, RadioButton } from '../../../src/grocery/ui/choices'
import { ExpansionPanel } from '../../../src/grocery/ui/ExpansionPanel'
import { Form } from '../../../src/grocery/ui/Form'
import { IconCard } from '../../../src/grocery/ui/IconCard'
import { InputField, type InputFieldProps } from '../../../src/grocery/ui/InputField'
import { MultiStep } from '../../../src/grocery/ui/MultiStep'
import { ProgressBar } from '../../../src/grocery/ui/ProgressBar'
import { QuantityControl } from '../../../src/grocery/ui/QuantityControl'
import { Rating } from '../../../src/grocery/ui/Rating'
import { TextButton } from '../../../src/grocery/ui/TextButton'
import { Toolbar } from '../../../src/grocery/ui/Toolbar'
import { TurningView } from '../../../src/grocery/ui/TurningView'
import { SvgIcon } from '../../../src/grocery/ui/SvgIcon'
import { Typography } from '../../../src/grocery/ui/Typography'
import type { Specimens } from '../specimen'

/**
 * For controls that need a handler but whose press should change nothing here.
 */
const nothing = () => undefined

/**
 * In the choices, one boolean drives both pairs: it starts true, and ticking the second box hands
 * over true, which is stored as false, so exactly one of each pair is chosen. The quantity starts
 * at 2 and Math.max stops it at 0, while the two controls beside it stay fixed, one loading and
 * one at -1. The steps swap with 1 - step, which turns 0 into 1 and 1 into 0, so it works for two
 * steps only.
 */
export const specimens: Specimens = {
  texts: (['headline', 'title', 'subtitle', 'subtitle2', 'body', 'caption'] as const).map((preset) => (
    <Typography key={preset} preset={preset}>
      Compras do mês em casa
    </Typography>
  )),
  toolbar: <Toolbar title="Central de Ajuda" onBack={nothing} />,
  buttons: (
    <View style={{ gap: 12 }}>
      <Button text="Salvar endereço" onPress={nothing} />
      <Button text="Salvar endereço" disabled />
      <Button text="Não, quero continuar aqui" outline onPress={nothing} />
      <Button text="Usar minha localização" icon="ICON_GPS" outline noBorder onPress={nothing} />
      <Button text="Ver lojas" secondary size="md" onPress={nothing} />
      <TextButton text="ver mais 2" look={{ color: 'primary', fontWeight: 'bold' }} />
    </View>
  ),
  fields: (
    <Form>
      <Field label="CEP" format={maskCep} keyboardType="numeric" maxLength={9} submitOnReachEnd />
      <Field label="Rua" value="Avenida Brigadeiro Luís Antônio" />
      <Field label="Número" error="Digite o número" keyboardType="numeric" />
      <Field label="Bairro" value="Bela Vista" editable={false} />
    </Form>
  ),
  choices: (
    <Kept first={true}>
      {(value, set) => (
        <View style={{ flexDirection: 'row' }}>
          <Checkbox name="Aceito substituições" value={value} onChange={set} />
          <Checkbox name="Não aceito substituições" value={!value} onChange={(ticked) => set(!ticked)} />
          <RadioButton name="Casa" value={value} onChange={set} />
          <RadioButton name="Trabalho" value={!value} onChange={(chosen) => set(!chosen)} />
        </View>
      )}
    </Kept>
  ),
  picker: (
    <Select placeholderText="Escolha o horário">
      <Option value="8" label="Hoje, das 8h às 10h" />
      <Option value="10" label="Hoje, das 10h às 12h" />
      <Option value="14" label="Hoje, das 14h às 16h" />
    </Select>
  ),
  rating: <Rating rating={3} iconSize={30} justifyContent="center" />,
  quantity: (
    <View style={{ flexDirection: 'row', gap: 12 }}>
      <Kept first={2}>
        {(quantity, set) => (
          <QuantityControl
            itemQuantity={quantity}
            increment={() => set(quantity + 1)}
            decrement={() => set(Math.max(0, quantity - 1))}
          />
        )}
      </Kept>
      <QuantityControl itemQuantity={1} itemLoading increment={nothing} decrement={nothing} />
      <QuantityControl itemQuantity={-1} increment={nothing} decrement={nothing} />
    </View>
  ),
  progress: [15, 60, 95].map((value) => <ProgressBar key={value} value={value} />),
  'expansion panel': (
    <ExpansionPanel panelPosition="bottom">
      <IconCard icon="ICON_ORDERS" title="12 itens" subtitle="Entrega hoje, das 14h às 16h" />
    </ExpansionPanel>
  ),
  'icon card': (
    <IconCard
      icon="ICON_ADDRESS"
      iconSize={25}
      title="Casa"
      titleFontWeight="bold"
      titleColor="primary"
      subtitle="Rua das Palmeiras, 120"
      action={<RadioButton name="Casa" value onChange={nothing} />}
    />
  ),
  steps: (
    <Kept first={0}>
      {(step, set) => (
        <View style={{ gap: 8 }}>
          <MultiStep
            width={300}
            currentStep={step}
            steps={[
              <Typography key="list">Escolha um endereço</Typography>,
              <Typography key="form">Cadastre um endereço novo</Typography>,
            ]}
          />
          <Button text={step ? 'Voltar' : 'Adicionar novo'} onPress={() => set(1 - step)} />
        </View>
      )}
    </Kept>
  ),
  'a turning sign': (
    <Kept first={false}>
      {(active, set) => (
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
          <TurningView active={active}>
            <SvgIcon icon="ICON_ARROW_RIGHT" size={30} />
          </TurningView>
          <TextButton text="Virar" onPress={() => set(!active)} />
        </View>
      )}
    </Kept>
  ),
}

/**
 * Holds one value for controls that keep none themselves. Each use has its own state, so the
 * examples don't affect one another. A press calls the setter, this component draws again, and the
 * render function receives the new value.
 */
function Kept<Value>({ first, children }: KeptProps<Value>) {
  // Read on the first render only; a later change of first has no effect. The value mustn't be a
  // function, since useState would call it instead of keeping it.
  const [value, setValue] = useState(first)
  // Called as a plain function rather than used as a component. The inline function is new on
  // every render of its parent, and as a component type it would make React mount the controls
  // afresh and lose their state.
  return children(value, setValue)
}
/**
 * The setter is declared narrower than the one from useState: it takes the next value, not an
 * updater. Callers therefore compute from the value they were given, as in quantity + 1.
 */
type KeptProps<Value> = { first: Value; children: (value: Value, set: (value: Value) => void) => ReactNode }

/**
 * Lets the form's examples be typed in. The value passed in is renamed to first and serves only as
 * the starting text, which is empty when none is given.
 */
function Field({ value: first = '', ...props }: Partial<InputFieldProps>) {
  const [value, setValue] = useState(first)
  // Value and onChangeText come after the spread, so the local state wins over a handler passed
  // from outside. Put before it, such a handler would replace the setter and typing would no
  // longer show.
  return <InputField {...props} value={value} onChangeText={setValue} />
}

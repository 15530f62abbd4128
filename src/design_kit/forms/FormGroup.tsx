/*
 * Deals one set of props out to a label, a field and a button, each in a column of the same grid.
 * What belongs to the label and the button is taken out first, and the remainder goes to the
 * field. A `mask` decides whether that field is an `InputMask` or a plain `TextField`.
 */
import { Col } from '../grid/Col'
import { Grid } from '../grid/Grid'
import { Button, type ButtonProps } from './Button'
import { InputMask } from './InputMask'
import { Label } from './Label'
import { TextField, type TextFieldProps } from './TextField'

/** A form of one field: its caption, the field, and the button that sends it. */
export function FormGroup(props: FormGroupProps) {
  const { label, mask, cleanButton, buttonText, buttonVariant, buttonLoading, buttonDisabled, ...rest } =
    props
  const { buttonOnPress, hideButton, ...field } = rest
  // Both stay in `field` as well: the button shares the theme and gets an id derived from the
  // field's, so "cep" leads to "cep-button" and no id to none.
  const { theme, id } = field
  return (
    <Grid theme={theme}>
      <Col theme={theme}>
        <Label theme={theme} htmlFor={field.name}>
          {label}
        </Label>
      </Col>
      <Col theme={theme}>
        {mask ? <InputMask {...field} mask={mask} cleanButton={cleanButton} /> : <TextField {...field} />}
      </Col>
      <Col theme={theme} verticalAlign="flex-start" hidden={hideButton}>
        <Button
          theme={theme}
          id={id && `${id}-button`}
          value={buttonText}
          variant={buttonVariant}
          loading={buttonLoading}
          disabled={buttonDisabled}
          onPress={buttonOnPress}
        />
      </Col>
    </Grid>
  )
}
type FormGroupProps = Omit<TextFieldProps, 'maskInput'> & {
  label?: string
  mask?: string
  buttonText?: string
  buttonVariant?: ButtonProps['variant']
  buttonLoading?: boolean
  buttonDisabled?: boolean
  buttonOnPress?: () => void
  hideButton?: boolean
}

import { Text, Timer } from '../../../src/design_kit'
import { writeDate } from '../../../src/core/formats'
import type { Specimens } from '../specimen'

const later = (hours: number) => writeDate(new Date(Date.now() + hours * 3600000), 'DD/MM/YYYY HH:mm:ss')

export const specimens: Specimens = {
  'in a text: hours left, days left': (
    <>
      <Text size="sm" color="primary" strong>
        Termina em <Timer timeLeft={later(5.2)} />
      </Text>
      <br />
      <Text>
        Termina em <Timer timeLeft={later(53)} />
      </Text>
    </>
  ),
  'days, alone': <Timer timeLeft={later(24 * 150)} format="days" />,
  boxes: <Timer timeLeft={later(5.2)} variant="primary" label="A oferta termina em" />,
  rings: <Timer timeLeft={later(18.5)} variant="circular" label="Corra, está acabando" />,
  'large rings with words': (
    <Timer timeLeft={later(6.9)} variant="circular" size="lg" showUnitBelow progressColor="#40cd28" />
  ),
}

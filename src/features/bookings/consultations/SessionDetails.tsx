/*
 * Holds the parts that the row in the list and the professional's page both show, so that price,
 * duration and registration read the same in both. Missing values are left out: no duration line
 * for zero or nothing, and no stray space in a registration that lacks its number or state.
 */
import { Image, Text } from '../../../components/uiKit';
import type { Professional } from '../../../types/bookings';
import { formatMoney } from '../../../utils/formatMoney';
import { settings } from '../../../utils/settings';

type Props = { professional: Professional };

/**
 * `||` also replaces an empty address with the default photo, which `??` wouldn't. Half the size
 * as radius makes a circle.
 */
export const ProfessionalPhoto = ({ professional, size }: Props & { size: number }) => (
  <Image
    source={{ uri: professional.url_img_profile || settings.DEFAULT_PROFILE_PHOTO_URL }}
    size={size}
    borderRadius={size / 2}
  />
);

/** Description, price and duration of a consultation. */
export const SessionDetails = ({ professional, center }: Props & { center?: boolean }) => (
  <>
    <Text center={center}>{professional.service_description}</Text>
    <Text bold center={center}>
      {formatMoney(professional.vl_consultation)} por sessão
    </Text>
    {!!professional.session_duration && (
      <Text mediumTiny center={center}>
        Sessão com duração de {professional.session_duration} minutos
      </Text>
    )}
  </>
);

/** The professional's registration: their number in the professional council, and its state. */
export const registration = ({ council_number, state }: Professional) =>
  [council_number, state].filter(Boolean).join(' ');

/*
 * Provides the small outlined buttons of the product page and the dialogs behind two of them.
 * InfoButton joins a SmallButton to a DescriptionModal and keeps the open state itself, so each
 * instance opens independently. PartnerInfo and AnvisaAlerts only bind it to a title, a field of
 * the medicine and a tracking event.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DescriptionModal } from '../../../components/dialogs/DescriptionModal';
import { appTheme } from '../../../components/theme';
import { Text, TouchableOpacity } from '../../../components/uiKit';
import { tracker } from '../../../services/tracking';
import type { ProductDetail } from '../../../types/catalogue';
import { textTables } from '../../../utils/texts';

const { governmentAlerts, partnerInfo } = textTables.descriptionTexts;

type ButtonProps = { onPress: () => void; text: string; color?: string; textColor?: string; bold?: boolean };

/**
 * Also used on its own, as the share button does. Without a color the background is white, and
 * bold switches the font family instead of setting a font weight.
 */
export const SmallButton = ({ onPress, text, color = appTheme.white, textColor, bold }: ButtonProps) => (
  <TouchableOpacity onPress={onPress} style={[styles.button, { backgroundColor: color }]}>
    <Text
      minimum
      center
      color={textColor}
      fontFamily={bold ? appTheme.MontserratExtraBold : appTheme.MontserratMedium}
    >
      {text}
    </Text>
  </TouchableOpacity>
);

type Props = {
  title: string;
  info?: string | string[];
  /** The usage event sent when the information is closed. */
  trackerType: string;
};

/** A button that opens the text `info`; not shown without a text. */
export function InfoButton({ title, info, trackerType }: Props) {
  // Must stay above the early return: info may appear or vanish between renders, and React needs
  // the same hooks in the same order each time.
  const [isOpen, setOpen] = useState(false);
  // Covers undefined, an empty string and an empty array alike, as the length is missing or 0 in
  // each case.
  if (!info?.length) return null;
  // The event goes out once per closing, so opening the dialog alone sends nothing.
  const close = () => {
    tracker(trackerType);
    setOpen(false);
  };
  return (
    <>
      <SmallButton text={title} onPress={() => setOpen(true)} />
      <DescriptionModal
        open={isOpen}
        onClose={close}
        title={title}
        description={info}
        style={{ flex: 0.5 }}
      />
    </>
  );
}

type ProductProps = { medicine: ProductDetail };

/**
 * A product without ds_info_partner gets no button, so callers can render this without checking
 * first.
 */
export const PartnerInfo = ({ medicine }: ProductProps) => (
  <InfoButton title={partnerInfo} info={medicine.ds_info_partner} trackerType="open_partner_info" />
);

export const AnvisaAlerts = ({ medicine }: ProductProps) => (
  <InfoButton title={governmentAlerts} info={medicine.alert_phrases} trackerType="open_government_alerts" />
);

const styles = StyleSheet.create({
  button: {
    minHeight: 30,
    marginRight: 10,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: appTheme.gray,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0px 2px 4px rgba(0, 0, 0, 0.2)',
  },
});

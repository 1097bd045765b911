/*
 * Shows a PDF under a heading with the document's name, an optional second line and an optional
 * share button. Everything comes from the route's parameters: `medicine.bl` is the address of the
 * PDF, `term` hides the picture, and `share` both reveals the button and is what gets shared.
 */
import { images } from '../../components/images';
import { PdfDocument } from '../../components/pages/PdfDocument';
import { appTheme, colors } from '../../components/theme';
import { Image, Text, TouchableOpacity, View } from '../../components/uiKit';
import { shareContent } from '../../platform/shareContent';
import type { ScreenProps } from '../../types/navigation';
import { textTables } from '../../utils/texts';

/**
 * Drawn when `tp` is "G"; other values get the common medicine picture.
 */
const GENERIC = require('../../assets/genericos.png');
const EXAM_RESULT = 'Aqui está o resultado do meu exame feito na Saluvia';

/** Shows any PDF: leaflets, terms, contracts, results. */
export function MedicineBootle({ route }: ScreenProps<'MedicineBottle'>) {
  // The exam sentence applies when `text` is undefined; an empty string is kept and shared as it
  // is.
  const { medicine, term, share, text = EXAM_RESULT } = route.params;
  return (
    <View style={{ flex: 1, backgroundColor: colors.moreLight }}>
      <View alignItems="center" p="10px">
        {!term && (
          <Image source={medicine.tp === 'G' ? GENERIC : images.newMedicine} size={64} resizeMode="contain" />
        )}
        <Text middle center numberOfLines={2} accessibilityRole="header">
          {medicine.nm}
        </Text>
        {!!medicine.ap && (
          <Text size={14} color={colors.regular} numberOfLines={1}>
            {medicine.ap}
          </Text>
        )}
        {!!share && (
          <TouchableOpacity onPress={() => shareContent(text, share)} p="10px">
            <Text bold center color={appTheme.blue}>
              {textTables.appTexts.share}
            </Text>
          </TouchableOpacity>
        )}
      </View>
      <PdfDocument url={medicine.bl} />
    </View>
  );
}

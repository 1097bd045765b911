/*
 * Shows status tags and the image helper in labelled samples with fixed texts and theme colours.
 * The tags take their text through the status prop, except one that gets it as a child. A box 150
 * units wide forces a long text to wrap. The last sample calls renderImage as a plain function,
 * once with an address and once with a component.
 */
import { renderImage } from '../../components/renderImage';
import { StatusTag } from '../../components/texts/StatusTag';
import { appTheme } from '../../components/theme';
import { View } from '../../components/uiKit';
import { settings } from '../../utils/settings';
import { Sample, Samples } from '../Sample';

const GIFT = 'Brinde';
/**
 * Handed over as a component, not as an element. It stands outside Tags because a component
 * created during a render is a new type each time, which React would mount afresh.
 */
const OwnLogo = () => <StatusTag status="Componente" color={appTheme.blue} />;

export default function Tags() {
  return (
    <Samples>
      <Sample name="StatusTag">
        <View row flexWrap="wrap" gap={8}>
          <StatusTag status="Genérico" color={appTheme.generic} textColor={appTheme.grey50} />
          <StatusTag status="Promoção" color={appTheme.promotion} />
          <StatusTag status="Desconto em folha" color={appTheme.purple} />
          <StatusTag status="-15%" percentage bold color={appTheme.economyGreen} />
          <StatusTag
            status="Desconto de laboratório"
            color={appTheme.quaternary}
            textColor={appTheme.black}
          />
          <StatusTag color={appTheme.blue}>{GIFT}</StatusTag>
          <StatusTag status="R$ 32,90" lineThrough color={appTheme.gray84} />
        </View>
      </Sample>
      <Sample name="StatusTag: two lines at most">
        <View width={150}>
          <StatusTag
            status="Uma etiqueta com um texto tão longo que não cabe em duas linhas"
            color={appTheme.electricBlue}
          />
        </View>
      </Sample>
      <Sample name="renderImage: picture from an address, component">
        {renderImage({ url: settings.NO_PHOTO_URL, imageProps: { accessibilityLabel: 'Logo' } })}
        {renderImage({ Icon: OwnLogo })}
      </Sample>
    </Samples>
  );
}

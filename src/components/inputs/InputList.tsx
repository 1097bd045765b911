import { Fragment } from 'react';
import type { InputListField, SelectOption } from '../../types/forms';
import { appTheme } from '../theme';
import { Text, View } from '../uiKit';
import { SaluInput } from './SaluInput';

type Props = {
  list: InputListField[];
  /** The form was sent with missing data: required fields that are empty are marked. */
  error?: boolean;
  onChangeText: (value: string | SelectOption, apiName: string, index?: number) => void;
  /** Passed on to `onChangeText`, so that one form can hold several copies of a group of fields. */
  index?: number;
};

/** A form drawn from a list of fields. */
export function InputList({ list, error, onChangeText, index }: Props) {
  return list.map(({ label, apiName, errorLabel, ...field }) => {
    const isMissing = Boolean(error && errorLabel && (field.value === '' || field.value === 0));
    return (
      <Fragment key={apiName}>
        <Text style={{ marginTop: 20, marginBottom: 10, marginLeft: 16 }}>{label}</Text>
        <SaluInput
          {...field}
          accessibilityLabel={label}
          error={isMissing}
          onChangeText={value => onChangeText(value, apiName, index)}
        />
        {/* Always mounted: a screen reader only announces what changes inside it. */}
        <View accessibilityLiveRegion="polite">
          {isMissing && (
            <Text color={appTheme.redOrange} style={{ marginVertical: 5, marginHorizontal: 25 }}>
              {errorLabel}
            </Text>
          )}
        </View>
      </Fragment>
    );
  });
}

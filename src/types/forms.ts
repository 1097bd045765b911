export type SelectOption<Value = unknown> = { name?: string; value: Value };

/** One field of a form that is drawn from a list. */
export type InputListField = {
  label: string;
  /** In a "select" field, the chosen option's `name`. */
  value?: string | number;
  placeholder?: string;
  /** The caller's key under which a change is stored. */
  apiName: string;
  /** Shown under the field when it is required and empty; a field without it is never marked. */
  errorLabel?: string;
  /** Any other type gives a plain text field. */
  type?: 'date' | 'phone' | 'cpf' | 'select' | (string & {});
  list?: SelectOption[];
};

import { useEffect, useRef, useState } from "react";
import { Keyboard, type TextInputProps } from "react-native";

import { moveFocus, type Focusable } from "../../platform/accessibility/moveFocus";

type Value = string | number | boolean;

interface FieldRules {
  /** Said when it is empty. Without it the field can be left out. */
  required?: string;
  /** What is wrong with a text that isn't empty; "" when nothing is. The other fields are there as they would be sent. */
  check?(text: string, others: Readonly<Record<string, Value>>): string;
  /** Any other text is not taken over. */
  accepts?(typed: string): boolean;
  /** Blanks around a password belong to it. Around anything else they come from the keyboard's suggestions. */
  isPassword?: boolean;
  /** Who leaves the field empty is told. Without it only what was typed is checked. */
  checksEmptyOnBlur?: boolean;
  /** What it holds at first: "", unless it is no text. */
  initialValue?: Value;
}

type FieldValue<Rules> = Rules extends { initialValue: infer Start extends Value }
  ? Start extends boolean
    ? boolean
    : Start extends number
      ? number
      : string
  : string;

/** What a view spreads over the field: what it shows, what it reports, and where the keyboard's own key leads. */
export interface Field<Of extends Value = string> extends Pick<
  TextInputProps,
  "returnKeyType" | "submitBehavior" | "onSubmitEditing"
> {
  value: Of;
  error: string;
  /** The error was found together with another one, which is read out instead. */
  isErrorSilent: boolean;
  onChange(change: Of | { target: { value: Of } }): void;
  onBlur(): void;
  ref(input: Focusable | null): void;
}

/** What a service found wrong: with single fields, and in common. */
export interface SubmitErrors<Name extends string> {
  message?: string;
  fields?: Partial<Record<Name, string>>;
}

interface FormOptions<Rules> {
  /** In the order in which they stand on the screen. */
  fields: Rules;
  /** Those that are asked for now, when these are not all. */
  activeFields?: readonly (keyof Rules & string)[];
  /** Fills the form. Later it is asked only for what has changed in it, so that no typed text is lost. */
  record?: { readonly [Name in keyof Rules]?: FieldValue<Rules[Name]> };
  /** Called with what is right. No second one starts before its promise has ended. */
  onSubmit?(values: { [Name in keyof Rules]: FieldValue<Rules[Name]> }): Promise<SubmitErrors<
    keyof Rules & string
  > | void> | void;
}

interface FieldState {
  value: Value;
  isValidated: boolean;
  isErrorSilent: boolean;
  /** Stands until the field is changed or sent again. */
  serverError: string;
}

const untouched = { isValidated: false, isErrorSilent: false, serverError: "" };

/** Several fields as one thing: what is typed, what is wrong with it, and how it is sent. */
export function useForm<const Rules extends Record<string, FieldRules>>(options: FormOptions<Rules>) {
  type Name = keyof Rules & string;
  type Values = { [Each in keyof Rules]: FieldValue<Rules[Each]> };
  const { fields: rules, record, onSubmit } = options;
  const names = Object.keys(rules) as Name[];
  const activeNames = options.activeFields ?? names;

  const perName = <Of>(of: (name: Name) => Of) =>
    Object.fromEntries(names.map((name) => [name, of(name)])) as Record<Name, Of>;
  const empty = perName((name) => rules[name]?.initialValue ?? "");

  const [state, setState] = useState(() =>
    perName<FieldState>((name) => ({ ...untouched, value: record?.[name] ?? empty[name] })),
  );
  const [commonError, setCommonError] = useState("");
  const [isSubmitting, setIsSubmitting] = useState(false);
  /** The field to lead the reader to. */
  const [fieldToFocus, setFieldToFocus] = useState<{ name: Name } | null>(null);
  const inputs = useRef<Partial<Record<Name, Focusable | null>>>({});
  const isSending = useRef(false);

  const change = (changed: (name: Name, current: FieldState) => Partial<FieldState>) =>
    setState((current) => perName((name) => ({ ...current[name], ...changed(name, current[name]) })));
  const setFieldValues = (newValues: Partial<Record<Name, Value>>) =>
    change((name) => (newValues[name] == null ? {} : { ...untouched, value: newValues[name] }));

  const [lastRecord, setLastRecord] = useState(record);
  const changedNames = names.filter((name) => record?.[name] != null && record[name] !== lastRecord?.[name]);
  if (changedNames.length) {
    setLastRecord(record);
    setFieldValues(
      Object.fromEntries(changedNames.map((name) => [name, record?.[name]])) as Partial<Record<Name, Value>>,
    );
  }

  useEffect(() => {
    const input = fieldToFocus && !isSubmitting && inputs.current[fieldToFocus.name];
    if (input) moveFocus(input);
  }, [fieldToFocus, isSubmitting]);

  const asSent = (name: Name, value: Value) =>
    typeof value === "string" && !rules[name]?.isPassword ? value.trim() : value;
  const values = perName((name) => asSent(name, state[name].value));
  function validateField(name: Name, value: Value) {
    const { required, check } = rules[name] ?? {};
    if (typeof value !== "string") return "";
    return (value ? check?.(value, values) : required) ?? "";
  }
  /** Blanks alone may still become a text. */
  const getShownError = (name: Name) =>
    state[name].serverError || (state[name].isValidated ? validateField(name, values[name] || state[name].value) : "");

  /** Shows all that is wrong, leads to the first of it, and tells whether nothing is. */
  function validate() {
    const invalidNames = activeNames.filter((name) => validateField(name, values[name]));
    change((name, { value }) =>
      activeNames.includes(name)
        ? { value: asSent(name, value), isValidated: true, isErrorSilent: name !== invalidNames[0], serverError: "" }
        : {},
    );
    setCommonError("");
    setFieldToFocus(invalidNames[0] ? { name: invalidNames[0] } : null);
    return !invalidNames.length;
  }

  function setErrors({ message = "", fields = {} }: SubmitErrors<Name>) {
    const first = names.find((name) => fields[name]);
    change((name) => ({ serverError: fields[name] ?? "", isErrorSilent: name !== first }));
    setCommonError(message);
    setFieldToFocus(first ? { name: first } : null);
  }

  function submit() {
    if (isSending.current || !validate()) return;
    const sent = onSubmit?.(values as Values);
    if (!sent) return;
    isSending.current = true;
    setIsSubmitting(true);
    void sent
      .then((errors) => errors && setErrors(errors))
      .finally(() => {
        isSending.current = false;
        setIsSubmitting(false);
      });
  }

  const getField = (name: Name): Field<Value> => {
    const following = activeNames.slice(activeNames.indexOf(name) + 1);
    const isLast = !following.some((other) => typeof state[other].value === "string");
    return {
      value: state[name].value,
      error: getShownError(name),
      isErrorSilent: state[name].isErrorSilent,
      onChange(typed) {
        const value = typeof typed === "object" ? typed.target.value : typed;
        if (typeof value === "string" && rules[name]?.accepts?.(value) === false) return;
        change((other) => (other === name ? { ...untouched, value, isValidated: true } : {}));
        setCommonError("");
      },
      onBlur: () =>
        change((other, { value, isValidated: isChecked }) => {
          if (other !== name) return {};
          const left = asSent(name, value);
          return { value: left, isValidated: isChecked || left !== "" || rules[name]?.checksEmptyOnBlur === true };
        }),
      ref(input) {
        inputs.current[name] = input;
      },
      returnKeyType: isLast ? "done" : "next",
      submitBehavior: "submit",
      onSubmitEditing() {
        const next = following.map((other) => inputs.current[other]).find(Boolean);
        if (next) return moveFocus(next);
        Keyboard.dismiss();
        submit();
      },
    };
  };

  return {
    fields: perName(getField) as { [Each in keyof Rules]: Field<FieldValue<Rules[Each]>> },
    /** As they are sent. */
    values: values as Values,
    /** What is wrong with the form as a whole. */
    commonError,
    isSubmitting,
    submit,
    validate,
    setErrors,
    /** Puts values in, and forgets what was wrong. Without values it empties the form. */
    reset(newValues: Partial<Values> = empty as Values) {
      setFieldValues(newValues);
      setCommonError("");
    },
  };
}

import { useEffect, useRef, useState } from "react";
import { Keyboard, type TextInputProps } from "react-native";

import { moveFocus, type Focusable } from "../../platform/accessibility/moveFocus";

type Value = string | number | boolean;

interface FieldRules {
  /** Said when it is empty. Without it the field can be left out. */
  missing?: string;
  /** What is wrong with a text that isn't empty; "" when nothing is. The other fields are there as they would be sent. */
  check?(text: string, others: Readonly<Record<string, Value>>): string;
  /** Any other text is not taken over. */
  accepts?(typed: string): boolean;
  /** Blanks around a password belong to it. Around anything else they come from the keyboard's suggestions. */
  isPassword?: boolean;
  /** Who leaves the field empty is told. Without it only what was typed is checked. */
  saysEmpty?: boolean;
  /** What it holds at first: "", unless it is no text. */
  start?: Value;
}

type Held<Rules> = Rules extends { start: infer Start extends Value }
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
  isErrorQuiet: boolean;
  onChange(change: Of | { target: { value: Of } }): void;
  onBlur(): void;
  ref(input: Focusable | null): void;
}

/** What a service found wrong: with single fields, and in common. */
export interface Refusal<Name extends string> {
  message?: string;
  fields?: Partial<Record<Name, string>>;
}

interface FormOptions<Rules> {
  /** In the order in which they stand on the screen. */
  fields: Rules;
  /** Those that are asked for now, when these are not all. */
  asks?: readonly (keyof Rules & string)[];
  /** Fills the form. Later it is asked only for what has changed in it, so that no typed text is lost. */
  record?: { readonly [Name in keyof Rules]?: Held<Rules[Name]> };
  /** Called with what is right. No second one starts before its promise has ended. */
  send?(values: { [Name in keyof Rules]: Held<Rules[Name]> }): Promise<Refusal<keyof Rules & string> | void> | void;
}

interface FieldState {
  value: Value;
  isChecked: boolean;
  isQuiet: boolean;
  /** Stands until the field is changed or sent again. */
  refusal: string;
}

const untouched = { isChecked: false, isQuiet: false, refusal: "" };

/** Several fields as one thing: what is typed, what is wrong with it, and how it is sent. */
export function useForm<const Rules extends Record<string, FieldRules>>(options: FormOptions<Rules>) {
  type Name = keyof Rules & string;
  type Values = { [Each in keyof Rules]: Held<Rules[Each]> };
  const { fields: rules, record, send } = options;
  const names = Object.keys(rules) as Name[];
  const asked = options.asks ?? names;

  const perName = <Of>(of: (name: Name) => Of) =>
    Object.fromEntries(names.map((name) => [name, of(name)])) as Record<Name, Of>;
  const empty = perName((name) => rules[name]?.start ?? "");

  const [state, setState] = useState(() =>
    perName<FieldState>((name) => ({ ...untouched, value: record?.[name] ?? empty[name] })),
  );
  const [commonError, setCommonError] = useState("");
  const [isSubmitting, setIsSubmitting] = useState(false);
  /** The field to lead the reader to. */
  const [wrong, setWrong] = useState<{ name: Name } | null>(null);
  const inputs = useRef<Partial<Record<Name, Focusable | null>>>({});
  const isSending = useRef(false);

  const change = (changed: (name: Name, held: FieldState) => Partial<FieldState>) =>
    setState((held) => perName((name) => ({ ...held[name], ...changed(name, held[name]) })));
  const put = (given: Partial<Record<Name, Value>>) =>
    change((name) => (given[name] == null ? {} : { ...untouched, value: given[name] }));

  const [filled, setFilled] = useState(record);
  const renewed = names.filter((name) => record?.[name] != null && record[name] !== filled?.[name]);
  if (renewed.length) {
    setFilled(record);
    put(Object.fromEntries(renewed.map((name) => [name, record?.[name]])) as Partial<Record<Name, Value>>);
  }

  useEffect(() => {
    const input = wrong && !isSubmitting && inputs.current[wrong.name];
    if (input) moveFocus(input);
  }, [wrong, isSubmitting]);

  const asSent = (name: Name, value: Value) =>
    typeof value === "string" && !rules[name]?.isPassword ? value.trim() : value;
  const values = perName((name) => asSent(name, state[name].value));
  function faultIn(name: Name, value: Value) {
    const { missing, check } = rules[name] ?? {};
    if (typeof value !== "string") return "";
    return (value ? check?.(value, values) : missing) ?? "";
  }
  /** Blanks alone may still become a text. */
  const errorOf = (name: Name) =>
    state[name].refusal || (state[name].isChecked ? faultIn(name, values[name] || state[name].value) : "");

  /** Shows all that is wrong, leads to the first of it, and tells whether nothing is. */
  function validate() {
    const faults = asked.filter((name) => faultIn(name, values[name]));
    change((name, { value }) =>
      asked.includes(name)
        ? { value: asSent(name, value), isChecked: true, isQuiet: name !== faults[0], refusal: "" }
        : {},
    );
    setCommonError("");
    setWrong(faults[0] ? { name: faults[0] } : null);
    return !faults.length;
  }

  function refuse({ message = "", fields = {} }: Refusal<Name>) {
    const first = names.find((name) => fields[name]);
    change((name) => ({ refusal: fields[name] ?? "", isQuiet: name !== first }));
    setCommonError(message);
    setWrong(first ? { name: first } : null);
  }

  function submit() {
    if (isSending.current || !validate()) return;
    const sent = send?.(values as Values);
    if (!sent) return;
    isSending.current = true;
    setIsSubmitting(true);
    void sent
      .then((refusal) => refusal && refuse(refusal))
      .finally(() => {
        isSending.current = false;
        setIsSubmitting(false);
      });
  }

  const fieldOf = (name: Name): Field<Value> => {
    const following = asked.slice(asked.indexOf(name) + 1);
    const isLast = !following.some((other) => typeof state[other].value === "string");
    return {
      value: state[name].value,
      error: errorOf(name),
      isErrorQuiet: state[name].isQuiet,
      onChange(typed) {
        const value = typeof typed === "object" ? typed.target.value : typed;
        if (typeof value === "string" && rules[name]?.accepts?.(value) === false) return;
        change((other) => (other === name ? { ...untouched, value, isChecked: true } : {}));
        setCommonError("");
      },
      onBlur: () =>
        change((other, { value, isChecked }) => {
          if (other !== name) return {};
          const left = asSent(name, value);
          return { value: left, isChecked: isChecked || left !== "" || rules[name]?.saysEmpty === true };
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
    fields: perName(fieldOf) as { [Each in keyof Rules]: Field<Held<Rules[Each]>> },
    /** As they are sent. */
    values: values as Values,
    /** What is wrong with the form as a whole. */
    commonError,
    isSubmitting,
    submit,
    validate,
    refuse,
    /** Puts values in, and forgets what was wrong. Without values it empties the form. */
    fill(given: Partial<Values> = empty as Values) {
      put(given);
      setCommonError("");
    },
  };
}

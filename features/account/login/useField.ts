import { useState } from "react";

interface FieldOptions {
  /** What is wrong with a text; "" when nothing is. */
  check(text: string): string;
  /** Blanks around a password belong to it. Around anything else they come from the keyboard's suggestions. */
  isPassword?: boolean;
  /** Any other text is not taken over. */
  accepts?(text: string): boolean;
  onEdit?(): void;
}

/** A text that a reader types, and what is wrong with it. */
export function useField({ check, isPassword, accepts = () => true, onEdit }: FieldOptions) {
  const [value, setValue] = useState("");
  const [error, setError] = useState("");
  const textIn = (typed: string) => (isPassword ? typed : typed.trim());
  const text = textIn(value);

  return {
    /** For the view. */
    input: {
      value,
      error,
      onChange(typed: string) {
        if (!accepts(typed)) return;
        setError(check(textIn(typed)));
        setValue(typed);
        onEdit?.();
      },
      /** A field that nothing was typed into stays as it is. */
      onBlur() {
        if (text) setError((shown) => check(text) || shown);
        setValue(text);
      },
    },
    /** What was typed, as it is sent. */
    text,
    setError,
    /** Shows what is wrong, and tells whether nothing is. */
    validate() {
      const found = check(text);
      setError(found);
      return !found;
    },
    clear() {
      setValue("");
      setError("");
    },
  };
}

export type Field = ReturnType<typeof useField>["input"];

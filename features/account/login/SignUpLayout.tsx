import { useEffect, useRef } from "react";
import { Keyboard, type TextInput } from "react-native";

import { FloatingLabelField } from "../../../components/FloatingLabelField";
import { CommonError } from "./CommonError";
import type { Field } from "./useField";
import type { AuthType } from "./useLoginRegisterHook";

export interface SignUpLayoutProps {
  authType: AuthType;
  name: Field;
  email: Field;
  password: Field & { showPassword: boolean; onToggleShow: () => void };
  commonError: string;
  onSubmit: () => void;
  submitLoader: boolean;
}

/** What the keyboard's own key does: it leads to the next field, or sends the form. */
const next = { returnKeyType: "next", submitBehavior: "submit" } as const;
const done = { returnKeyType: "done" } as const;

/** The fields that a mode of the login form asks for. */
export function SignUpLayout({
  authType,
  name,
  email,
  password,
  commonError,
  onSubmit,
  submitLoader,
}: SignUpLayoutProps) {
  const nameField = useRef<TextInput>(null);
  const emailField = useRef<TextInput>(null);
  const passwordField = useRef<TextInput>(null);
  const isNew = authType === "Signup";
  const hasPassword = isNew || authType === "EmailLogin";

  useEffect(() => {
    if (authType === "EmailLogin") passwordField.current?.focus();
    if (authType === "Signup") nameField.current?.focus();
  }, [authType]);

  const finish = () => {
    Keyboard.dismiss();
    onSubmit();
  };
  const editable = !submitLoader;

  return (
    <>
      {isNew ? (
        <FloatingLabelField
          ref={nameField}
          label="Please enter Your Name"
          placeholder="Example: Meher"
          {...name}
          success={name.value.trim()}
          editable={editable}
          autoCapitalize="words"
          autoComplete="name"
          textContentType="name"
          {...next}
          onSubmitEditing={() => emailField.current?.focus()}
        />
      ) : null}
      <FloatingLabelField
        ref={emailField}
        label="Please enter your Email"
        placeholder="Example: meher@example.com"
        {...email}
        success={email.value && !email.error}
        editable={editable}
        keyboardType="email-address"
        autoCorrect={false}
        autoComplete="email"
        textContentType={isNew ? "emailAddress" : "username"}
        {...(hasPassword ? next : done)}
        onSubmitEditing={() => (hasPassword ? passwordField.current?.focus() : finish())}
      />
      {hasPassword ? (
        <FloatingLabelField
          ref={passwordField}
          label="Please enter Your Password"
          placeholder="••••••"
          value={password.value}
          error={password.error}
          onChange={password.onChange}
          onBlur={password.onBlur}
          success={password.value && !password.error}
          isPassword
          showPassword={password.showPassword}
          showTogglePassword={password.value !== ""}
          onTogglePassword={password.onToggleShow}
          editable={editable}
          autoCorrect={false}
          autoComplete={isNew ? "new-password" : "current-password"}
          textContentType={isNew ? "newPassword" : "password"}
          {...done}
          onSubmitEditing={finish}
        />
      ) : null}
      <CommonError message={commonError} />
    </>
  );
}

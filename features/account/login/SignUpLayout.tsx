import { FloatingLabelField } from "../../../components/form/FloatingLabelField";
import type { Field } from "../../../components/form/useForm";
import type { AuthFormMode } from "./useLoginRegisterHook";

/** Props of the form for signing up, logging in and resetting the password. */
export interface SignUpLayoutProps {
  authType: AuthFormMode;
  name: Field;
  email: Field;
  password: Field & { showPassword: boolean; onToggleShow: () => void };
  /** True while the form is being submitted or a login is in progress. Disables the fields. */
  submitLoader: boolean;
}

/** Renders the fields for signing up. Also used for logging in and resetting the password, with fewer fields. */
export function SignUpLayout({ authType, name, email, password, submitLoader }: SignUpLayoutProps) {
  const { onToggleShow, ...passwordField } = password;
  const isSignUp = authType === "Signup";
  const editable = !submitLoader;

  return (
    <>
      {isSignUp ? (
        <FloatingLabelField
          autoFocus
          label="Please enter Your Name"
          placeholder="Example: Meher"
          {...name}
          success={name.value.trim()}
          editable={editable}
          autoCapitalize="words"
          autoComplete="name"
          textContentType="name"
        />
      ) : null}
      <FloatingLabelField
        label="Please enter your Email"
        placeholder="Example: meher@example.com"
        {...email}
        success={email.value && !email.error}
        editable={editable}
        keyboardType="email-address"
        autoCorrect={false}
        autoComplete="email"
        textContentType={isSignUp ? "emailAddress" : "username"}
      />
      {isSignUp || authType === "EmailLogin" ? (
        <FloatingLabelField
          autoFocus={!isSignUp}
          label="Please enter Your Password"
          placeholder="••••••"
          {...passwordField}
          success={passwordField.value && !passwordField.error}
          isPassword
          showTogglePassword={passwordField.value !== ""}
          onTogglePassword={onToggleShow}
          editable={editable}
          autoCorrect={false}
          autoComplete={isSignUp ? "new-password" : "current-password"}
          textContentType={isSignUp ? "newPassword" : "password"}
        />
      ) : null}
    </>
  );
}

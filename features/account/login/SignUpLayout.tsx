import { FloatingLabelField } from "../../../components/form/FloatingLabelField";
import type { Field } from "../../../components/form/useForm";
import type { AuthType } from "./useLoginRegisterHook";

export interface SignUpLayoutProps {
  authType: AuthType;
  name: Field;
  email: Field;
  password: Field & { showPassword: boolean; onToggleShow: () => void };
  submitLoader: boolean;
}

/** The fields of the current mode. */
export function SignUpLayout({ authType, name, email, password, submitLoader }: SignUpLayoutProps) {
  const { onToggleShow, ...secret } = password;
  const isNew = authType === "Signup";
  const editable = !submitLoader;

  return (
    <>
      {isNew ? (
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
        textContentType={isNew ? "emailAddress" : "username"}
      />
      {isNew || authType === "EmailLogin" ? (
        <FloatingLabelField
          autoFocus={!isNew}
          label="Please enter Your Password"
          placeholder="••••••"
          {...secret}
          success={secret.value && !secret.error}
          isPassword
          showTogglePassword={secret.value !== ""}
          onTogglePassword={onToggleShow}
          editable={editable}
          autoCorrect={false}
          autoComplete={isNew ? "new-password" : "current-password"}
          textContentType={isNew ? "newPassword" : "password"}
        />
      ) : null}
    </>
  );
}

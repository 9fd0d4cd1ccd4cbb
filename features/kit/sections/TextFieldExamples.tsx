import { useState } from "react";

import { FloatingLabelField } from "../../../components/form/FloatingLabelField";
import { KitSection } from "../KitSection";

export function TextFieldExamples() {
  const [name, setName] = useState("");
  const [email, setEmail] = useState("reader@");
  const [password, setPassword] = useState("monsoon");
  const [isPasswordShown, setIsPasswordShown] = useState(false);
  const [message, setMessage] = useState("");
  const isEmailValid = /.@.+\../.test(email);

  return (
    <KitSection
      name="FloatingLabelField"
      note="A controlled field: pass its value, and an error if the value is invalid. A short error fits into the space below the field, so that the layout doesn’t shift."
    >
      <FloatingLabelField
        marginBottom
        label="Name"
        placeholder="As on your letters"
        value={name}
        onChange={setName}
        autoComplete="name"
      />
      <FloatingLabelField
        marginBottom
        label="Email"
        keyboardType="email-address"
        value={email}
        onChange={setEmail}
        error={isEmailValid ? "" : "Please enter a valid email"}
        success={isEmailValid}
      />
      <FloatingLabelField
        marginBottom
        label="Password"
        value={password}
        onChange={setPassword}
        isPassword
        showTogglePassword
        showPassword={isPasswordShown}
        onTogglePassword={() => setIsPasswordShown(!isPasswordShown)}
      />
      <FloatingLabelField marginBottom multiline label="संदेश" value={message} onChange={setMessage} />
      <FloatingLabelField marginBottom disabled editable={false} staticLabel label="Member number" value="K 20417" />
    </KitSection>
  );
}

import { useGiftForm } from "../../../components/gift/useGiftForm";
import { checkoutInput } from "../purchase/checkoutInput";

/** Manages the form with the recipient's details. The recipient gets an email after the payment. */
export function useGiftSubscriptionHook() {
  const { fields, values, validateForm, ...form } = useGiftForm();
  return {
    ...form,
    fields,
    ...fields,
    /** Returns whether the form is valid. If so, passes its values to the payment screen. */
    validateForm() {
      const isValid = validateForm();
      if (isValid) checkoutInput.gift.set(values);
      return isValid;
    },
  };
}

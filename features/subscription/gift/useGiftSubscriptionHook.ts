import { useGiftForm } from "../../../components/gift/useGiftForm";
import { checkoutInput } from "../purchase/checkoutInput";

/** The form for whoever gets the subscription. Its letter goes out once the gift is paid. */
export function useGiftSubscriptionHook() {
  const { fields, values, validateForm, ...form } = useGiftForm();
  return {
    ...form,
    fields,
    ...fields,
    /** Tells whether a plan may be chosen now, and hands the form on to its payment. */
    validateForm() {
      const isRight = validateForm();
      if (isRight) checkoutInput.gift.set(values);
      return isRight;
    },
  };
}

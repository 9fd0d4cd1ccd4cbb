import { useState } from "react";

import { addressRules } from "../../../components/form/addressRules";
import { useAddressStateSelect } from "../../../components/form/useAddressStateSelect";
import { useFailureToast } from "../../../components/form/useFailureToast";
import { useForm } from "../../../components/form/useForm";
import { getFullName } from "../../../data/session/profiles";
import { request, type RequestResult } from "../../../data/store/request";
import { getStoreState } from "../../../data/store/storeState";
import type { Purchase } from "../purchase/Purchase";
import type { ThankYouPageDetails } from "./getThankYouPageDetails";

const addressFields = ["mobile", "pincode", "fullAddress", "city", "state"] as const;
const { mobile, pincode, fullAddress, city, state } = addressRules;
const fieldRules = {
  mobile,
  pincode,
  fullAddress,
  city,
  state,
  valdraShoutOutConsent: { initialValue: false },
  creditAsPemberloConsent: { initialValue: false },
  instagramHandle: {},
  twitterHandle: {},
};

/** Kestoria lists sold subscriptions in three spreadsheets. The log request contains the index of one of them. */
export const logSheetConfig = { solvane: 0, programme: 1, legalFund: 2 };

interface ThankYouFormOptions extends ThankYouPageDetails {
  purchase: Purchase;
  /** Called after the last step of the form. `hasSubmittedAnswers` is false if the user has skipped all steps. */
  onGoHome: (hasSubmittedAnswers: boolean) => void;
}

type LogEndpoint = "POST_LOG_MOBILE_SUBSCRIPTION_API" | "PATCH_LOG_SUBSCRIPTION_API";

/**
 * Manages the form on the thank-you page. The form asks for a delivery address for merchandise, and for permission to
 * publish the user's name. The answers are saved in the spreadsheets in which Kestoria lists sold subscriptions.
 */
export function useLogMobileSubscriptionsHook(
  options: ThankYouFormOptions,
  endpointKey: LogEndpoint = "POST_LOG_MOBILE_SUBSCRIPTION_API",
) {
  const { purchase, merchandise, successType, isForLegalFund, onGoHome } = options;
  const failureToast = useFailureToast();
  /** Steps of the form. */
  const screens = [
    ...(merchandise.length ? (["address"] as const) : []),
    ...(successType === "kestoValdra" ? (["consent"] as const) : []),
  ];
  const [screenIndex, setScreenIndex] = useState(0);
  const [filledFields, setFilledFields] = useState<readonly string[]>([]);
  const [isLogSent, setIsLogSent] = useState(false);
  const currentScreen = screens[screenIndex];

  const consentFields = [isForLegalFund ? "creditAsPemberloConsent" : "valdraShoutOutConsent"] as const;
  const socialMediaFields = isForLegalFund ? [] : (["instagramHandle", "twitterHandle"] as const);
  const fieldsByScreen = { address: addressFields, consent: [...consentFields, ...socialMediaFields] };

  function checkSuccess({ success, failure }: RequestResult) {
    if (!success) failureToast(failure?.message);
    return Boolean(success);
  }

  /** Adds a row with the subscription and the user's answers to one of the spreadsheets of sold subscriptions. */
  const sendLog = async (values: object, fieldNames: readonly string[]) => {
    const { profile } = getStoreState();
    const { subscription } = purchase;
    const submittedFields = Object.fromEntries(Object.entries(values).filter(([name]) => fieldNames.includes(name)));
    const spreadsheetName = successType === "solvane" ? "solvane" : isForLegalFund ? "legalFund" : "programme";
    const data = {
      name: getFullName(profile),
      email: profile.email,
      plan: subscription?.plan_name,
      campaign: subscription?.group_name,
      subscription_id: subscription?.id,
      ...submittedFields,
    };
    const payload = { sheetIndex: logSheetConfig[spreadsheetName], data };
    return checkSuccess(await request(endpointKey, { request: { payload } }));
  };
  const onCreateShopifyOrder = async () => {
    const line_items = merchandise.map(({ variantId }) => ({ variant_id: variantId, quantity: 1 }));
    return checkSuccess(
      await request("POST_CREATE_SHOPIFY_ORDER_API", { request: { payload: { order: { line_items } } } }),
    );
  };

  /**
   * Opens the next step of the form. After the last step, saves the answers in the spreadsheet of sold subscriptions,
   * then orders the merchandise that comes with the subscription. If only the order fails, a retry doesn't save the
   * answers again.
   */
  async function showNextScreen(values: object, fieldNames: readonly string[]) {
    setFilledFields(fieldNames);
    if (screenIndex < screens.length - 1) return setScreenIndex(screenIndex + 1);
    if (!fieldNames.length) return onGoHome(false);
    if (!isLogSent && !(await sendLog(values, fieldNames))) return;
    setIsLogSent(true);
    if (fieldNames.includes("fullAddress") && !(await onCreateShopifyOrder())) return;
    onGoHome(true);
  }

  const form = useForm({
    fields: fieldRules,
    visibleFields: currentScreen ? fieldsByScreen[currentScreen] : [],
    onSubmit: (values) =>
      showNextScreen(values, currentScreen ? [...filledFields, ...fieldsByScreen[currentScreen]] : filledFields),
  });
  const addressStateSelect = useAddressStateSelect(form.fields.state);

  return {
    ...form.fields,
    state: addressStateSelect,
    currentScreen,
    logSubscriptionLoader: form.isSubmitting,
    onSubmit: form.submit,
    onSkipScreen: () => void showNextScreen(form.values, filledFields),
  };
}

/**
 * Manages the same form as `useLogMobileSubscriptionsHook`, but sends the answers to the endpoint of the website
 * instead of the app's. Only exported for other projects that import this code.
 */
export const useLogSubscriptionsHook = (options: ThankYouFormOptions) =>
  useLogMobileSubscriptionsHook(options, "PATCH_LOG_SUBSCRIPTION_API");

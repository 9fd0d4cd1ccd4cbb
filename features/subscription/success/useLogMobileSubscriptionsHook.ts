import { useState } from "react";

import { addressRules } from "../../../components/form/addressRules";
import { useFailureToast } from "../../../components/form/useFailureToast";
import { useForm } from "../../../components/form/useForm";
import { useIndianStateSelect } from "../../../components/form/useIndianStateSelect";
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

/** Indexes of the three spreadsheets in which Kestoria lists sold subscriptions. */
export const logSheetConfig = { solvane: 0, programme: 1, legalFund: 2 };

interface ThankYouFormOptions extends ThankYouPageDetails {
  purchase: Purchase;
  /** Called after the last step of the form. `hasSubmittedAnswers` is false if the user has skipped all steps. */
  onGoHome: (hasSubmittedAnswers: boolean) => void;
}

type SpreadsheetEndpoint = "POST_LOG_MOBILE_SUBSCRIPTION_API" | "PATCH_LOG_SUBSCRIPTION_API";

/**
 * Manages the form on the thank-you page after a purchase. The form asks for a delivery address for merchandise, and
 * for permission to publish the user's name. The answers are logged in a spreadsheet, together with the subscription.
 */
export function useLogMobileSubscriptionsHook(
  options: ThankYouFormOptions,
  endpointKey: SpreadsheetEndpoint = "POST_LOG_MOBILE_SUBSCRIPTION_API",
) {
  const { purchase, merchandise, successType, isForLegalFund, onGoHome } = options;
  const failureToast = useFailureToast();
  const formSteps = [
    ...(merchandise.length ? (["address"] as const) : []),
    ...(successType === "kestoValdra" ? (["consent"] as const) : []),
  ];
  const [stepIndex, setStepIndex] = useState(0);
  /** Names of the fields in the steps that the user has completed, without skipped steps. */
  const [completedFieldNames, setCompletedFieldNames] = useState<readonly string[]>([]);
  const [isRowAdded, setIsRowAdded] = useState(false);
  /** The current step of the form. */
  const currentScreen = formSteps[stepIndex];

  const consentFields = [isForLegalFund ? "creditAsPemberloConsent" : "valdraShoutOutConsent"] as const;
  const socialMediaFields = isForLegalFund ? [] : (["instagramHandle", "twitterHandle"] as const);
  const fieldsByStep = { address: addressFields, consent: [...consentFields, ...socialMediaFields] };

  function checkSuccess({ success, failure }: RequestResult) {
    if (!success) failureToast(failure?.message);
    return Boolean(success);
  }

  /** Adds a row with the subscription and the user's answers to one of the spreadsheets of sold subscriptions. */
  const addSpreadsheetRow = async (values: object, filledFieldNames: readonly string[]) => {
    const { profile } = getStoreState();
    const { subscription } = purchase;
    const submittedFields = Object.fromEntries(
      Object.entries(values).filter(([name]) => filledFieldNames.includes(name)),
    );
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
  async function completeStep(values: object, filledFieldNames: readonly string[]) {
    setCompletedFieldNames(filledFieldNames);
    if (stepIndex < formSteps.length - 1) return setStepIndex(stepIndex + 1);
    if (!filledFieldNames.length) return onGoHome(false);
    if (!isRowAdded && !(await addSpreadsheetRow(values, filledFieldNames))) return;
    setIsRowAdded(true);
    if (filledFieldNames.includes("fullAddress") && !(await onCreateShopifyOrder())) return;
    onGoHome(true);
  }

  const form = useForm({
    fields: fieldRules,
    visibleFields: currentScreen ? fieldsByStep[currentScreen] : [],
    onSubmit: (values) =>
      completeStep(
        values,
        currentScreen ? [...completedFieldNames, ...fieldsByStep[currentScreen]] : completedFieldNames,
      ),
  });
  const indianStateSelect = useIndianStateSelect(form.fields.state);

  return {
    ...form.fields,
    state: indianStateSelect,
    currentScreen,
    logSubscriptionLoader: form.isSubmitting,
    onSubmit: form.submit,
    onSkipScreen: () => void completeStep(form.values, completedFieldNames),
  };
}

/**
 * Manages the same form as `useLogMobileSubscriptionsHook`, but sends the answers to the endpoint of the website
 * instead of the app's. Only exported for other projects that import this code.
 */
export const useLogSubscriptionsHook = (options: ThankYouFormOptions) =>
  useLogMobileSubscriptionsHook(options, "PATCH_LOG_SUBSCRIPTION_API");

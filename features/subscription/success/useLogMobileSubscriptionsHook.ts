import { useState } from "react";

import { addressRules } from "../../../components/form/addressRules";
import { useForm } from "../../../components/form/useForm";
import { useStateChoice } from "../../../components/form/useStateChoice";
import { useFailureToast } from "../../../components/form/useFailureToast";
import { fullName } from "../../../data/session/profiles";
import { request, type Ended } from "../../../data/store/request";
import { getDashboard } from "../../../data/store/tree";
import type { Purchase } from "../purchase/Purchase";
import type { SuccessFacts } from "./successFacts";

const address = ["mobile", "pincode", "fullAddress", "city", "state"] as const;
const { mobile, pincode, fullAddress, city, state } = addressRules;
const rules = {
  mobile,
  pincode,
  fullAddress,
  city,
  state,
  valdraShoutOutConsent: { start: false },
  creditAsPemberloConsent: { start: false },
  instagramHandle: {},
  twitterHandle: {},
};

/** The sheets in which the outlet keeps what buyers tell. */
export const logSheetConfig = { solvane: 0, programme: 1, legalFund: 2 };

interface Options extends SuccessFacts {
  purchase: Purchase;
  /** Nothing is left to fill in. */
  onGoHome: (isSaved: boolean) => void;
}

type LogKey = "POST_LOG_MOBILE_SUBSCRIPTION_API" | "PATCH_LOG_SUBSCRIPTION_API";

/** After some purchases: where the store's goods go, and whether the reader wants to be named. */
export function useLogMobileSubscriptionsHook(options: Options, key: LogKey = "POST_LOG_MOBILE_SUBSCRIPTION_API") {
  const { purchase, merchandise, successType, isLegalFund, onGoHome } = options;
  const failureToast = useFailureToast();
  const screens = [
    ...(merchandise.length ? (["address"] as const) : []),
    ...(successType === "kestoValdra" ? (["consent"] as const) : []),
  ];
  const [page, setPage] = useState(0);
  const [filled, setFilled] = useState<readonly string[]>([]);
  const [isLogged, setIsLogged] = useState(false);
  const currentScreen = screens[page];

  const consents = [isLegalFund ? "creditAsPemberloConsent" : "valdraShoutOutConsent"] as const;
  const handles = isLegalFund ? [] : (["instagramHandle", "twitterHandle"] as const);
  const fieldsOf = { address, consent: [...consents, ...handles] };

  function told({ success, failure }: Ended) {
    if (!success) failureToast(failure?.message);
    return Boolean(success);
  }

  const log = async (values: object, given: readonly string[]) => {
    const { profile } = getDashboard();
    const { subscription } = purchase;
    const fields = Object.fromEntries(Object.entries(values).filter(([name]) => given.includes(name)));
    const sheetIndex = successType === "solvane" ? "solvane" : isLegalFund ? "legalFund" : "programme";
    const data = {
      name: fullName(profile),
      email: profile.email,
      plan: subscription?.plan_name,
      campaign: subscription?.group_name,
      subscription_id: subscription?.id,
      ...fields,
    };
    const payload = { sheetIndex: logSheetConfig[sheetIndex], data };
    return told(await request(key, { request: { payload } }));
  };
  const onCreateShopifyOrder = async () => {
    const line_items = merchandise.map(({ variantId }) => ({ variant_id: variantId, quantity: 1 }));
    return told(await request("POST_CREATE_SHOPIFY_ORDER_API", { request: { payload: { order: { line_items } } } }));
  };

  /** Goes to the next screen. After the last one everything is sent, and a repeat sends only what has failed. */
  async function goOn(values: object, given: readonly string[]) {
    setFilled(given);
    if (page < screens.length - 1) return setPage(page + 1);
    if (!given.length) return onGoHome(false);
    if (!isLogged && !(await log(values, given))) return;
    setIsLogged(true);
    if (given.includes("fullAddress") && !(await onCreateShopifyOrder())) return;
    onGoHome(true);
  }

  const form = useForm({
    fields: rules,
    asks: currentScreen ? fieldsOf[currentScreen] : [],
    send: (values) => goOn(values, currentScreen ? [...filled, ...fieldsOf[currentScreen]] : filled),
  });
  const stateChoice = useStateChoice(form.fields.state);

  return {
    ...form.fields,
    state: stateChoice,
    currentScreen,
    logSubscriptionLoader: form.isSubmitting,
    onSubmit: form.submit,
    onSkipScreen: () => void goOn(form.values, filled),
  };
}

/** The same, kept where the website keeps it: for callers outside the app, no screen uses it. */
export const useLogSubscriptionsHook = (options: Options) =>
  useLogMobileSubscriptionsHook(options, "PATCH_LOG_SUBSCRIPTION_API");

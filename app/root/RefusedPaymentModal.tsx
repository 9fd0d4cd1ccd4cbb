import { ConfirmModal } from "../../components/overlay/ConfirmModal";
import { SUBSCRIPTION_SUPPORT_EMAIL } from "../../data/config/settings";
import { reportProblem } from "../../data/reportProblem";
import { purchaseResults } from "../../features/subscription/purchase/purchaseResults";
import { useTranslation } from "../../i18n/useTranslation";

/** Explains what to do when the payment has succeeded, but the subscription platform has rejected the order. */
export function RefusedPaymentModal() {
  const { t } = useTranslation();
  const [refusedOrder] = purchaseResults.refused.useValue();
  const { purchase, message } = refusedOrder ?? {};
  const close = () => {
    if (!purchase) return;
    import("../../features/subscription/purchase/checkout")
      .then(({ dismissRefusedPurchase }) => dismissRefusedPurchase(purchase.id))
      .catch(reportProblem);
  };
  return (
    <ConfirmModal
      visible={Boolean(refusedOrder)}
      title={t("purchase:refusedTitle")}
      subTitle={t("purchase:refusedText", { payment: purchase?.id, email: SUBSCRIPTION_SUPPORT_EMAIL, message })}
      confirmText={t("common:ok")}
      isShowCancel={false}
      onConfirm={close}
    />
  );
}

import { useEffect, useState } from "react";

import { useFailureToast } from "../../../components/form/useFailureToast";
import { useForm } from "../../../components/form/useForm";
import { DISCORD_PASSPHRASE } from "../../../data/config/settings";
import { useOnline } from "../../../data/state/useOnline";
import { DASHBOARD_REDUCER, useQuery } from "../../../data/store";
import { getField } from "../../../data/store/plainObject";
import { request } from "../../../data/store/request";
import { useTranslation } from "../../../i18n/useTranslation";

interface DiscordOptions {
  /** False for users without a subscription. */
  shouldFetch: boolean;
  onUpdateKestoDiscordServerSuccess?(): void;
}

/** Returns and changes the user's Discord ID, which unlocks the subscriber channels on Kestoria's Discord server. */
export function useKestoDiscordServerHook({ shouldFetch, onUpdateKestoDiscordServerSuccess }: DiscordOptions) {
  const { t } = useTranslation();
  const failureToast = useFailureToast();
  const isOnline = useOnline();
  const { profile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["profile"] });
  const { email } = profile;
  const [kestoDiscordInfo, setKestoDiscordInfo] = useState<{ discordId: string }>();

  useEffect(() => {
    if (!shouldFetch || !isOnline || !email) return;
    void request("GET_KESTO_DISCORD_INFO_API", {
      dontUpdateReducer: true,
      request: { params: { discordId: email } },
    }).then(({ success }) => {
      const discordId = getField(success?.data.data, "discordId");
      setKestoDiscordInfo({ discordId: typeof discordId === "string" ? discordId : "" });
    });
  }, [shouldFetch, isOnline, email]);

  const form = useForm({
    fields: { discordId: { required: t("textinput:FieldRequired") } },
    prefilledValues: kestoDiscordInfo,
    async onSubmit({ discordId }) {
      if (!DISCORD_PASSPHRASE) return failureToast();
      const encryptedMessage = await import("./encryptMessage") // a large module that few users need
        .then(({ encryptMessage }) => encryptMessage({ discordId, email }, DISCORD_PASSPHRASE))
        .catch(() => "");
      if (!encryptedMessage) return failureToast();
      const { success, failure } = await request("POST_KESTO_DISCORD_INFO_API", {
        dontUpdateReducer: true,
        request: { payload: { enc: encryptedMessage } },
      });
      if (!success) return failureToast(failure?.message);
      onUpdateKestoDiscordServerSuccess?.();
    },
  });

  return {
    discordId: form.fields.discordId,
    kestoDiscordInfo,
    kestoDiscordInfoLoader: shouldFetch && !kestoDiscordInfo,
    onUpdateKestoDiscordInfo: form.submit,
    postKestoDiscordLoader: form.isSubmitting,
  };
}

import { createEmailCheck, isNumeric } from "../../components/form/checks";
import { useForm } from "../../components/form/useForm";
import type { MemberResponse } from "../../data/records/user";
import { setSession } from "../../data/session/session";
import { DASHBOARD_REDUCER, useQuery } from "../../data/store";
import { request } from "../../data/store/request";
import { mobileReg } from "../../data/utilities/validationPatterns";
import { useTranslation } from "../../i18n/useTranslation";

/** Length of a phone number with its country code. */
const MAX_MOBILE_LENGTH = 13;

interface ProfileOptions {
  onUpdateProfileSuccess?(result: { message?: string; data: MemberResponse }): void;
  onUpdateProfileError?(failure: { errors: unknown; message: string }): void;
}

/** Manages the form in which users edit their profile. Sends the changes to the member service. */
export function useProfileHook({ onUpdateProfileSuccess, onUpdateProfileError }: ProfileOptions = {}) {
  const { t } = useTranslation();
  const { profile } = useQuery(DASHBOARD_REDUCER, { requiredKey: ["profile"] });
  const { loader: isProfileLoading } = useQuery(DASHBOARD_REDUCER, {
    key: "GET_USER_PROFILE_API",
    requiredKey: ["loader"],
  });
  const member = profile.member ?? profile;

  const { fields, isSubmitting, submit } = useForm({
    fields: {
      firstName: { required: t("profile:noFirstName"), checksEmptyOnBlur: true },
      lastName: { required: t("profile:noLastName"), checksEmptyOnBlur: true },
      email: {
        required: t("profile:noEmail"),
        check: createEmailCheck(t("textinput:EmailWrong")),
      },
      mobile: {
        check: (mobile) => (mobileReg.test(mobile) ? "" : t("profile:wrongMobile")),
        accepts: (input) => input.length <= MAX_MOBILE_LENGTH && isNumeric(input),
      },
      /** Image URL. */
      image: {},
    },
    prefilledValues: {
      firstName: member["first-name"] || member.name || "",
      lastName: member["last-name"] || "",
      email: member.email || "",
      mobile: member["phone-number"] || "",
      image: member["avatar-url"] || "",
    },
    async onSubmit({ firstName, lastName, mobile, image }) {
      const { success, failure } = await request("UPDATE_USER_PROFILE_API", {
        request: {
          payload: {
            name: `${firstName} ${lastName}`,
            "first-name": firstName,
            "last-name": lastName,
            "phone-number": mobile || null,
            "avatar-url": image || null,
          },
        },
      });
      if (failure) onUpdateProfileError?.({ errors: failure.errors, message: failure.message });
      if (!success) return;
      const { data } = success.data;
      if (data.user) setSession({ profile: data.user });
      onUpdateProfileSuccess?.({ message: success.message, data });
    },
  });

  return {
    ...fields,
    onAddUpdateProfile: submit,
    updateProfileLoader: isSubmitting,
    isLoading: isProfileLoading && !Object.keys(member).length,
  };
}

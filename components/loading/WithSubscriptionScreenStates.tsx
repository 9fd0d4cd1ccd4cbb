import { useNavigation } from "@react-navigation/native";
import type { PropsWithChildren } from "react";

import { useTranslation } from "../../i18n/useTranslation";
import { EmptyStateWithAction } from "./EmptyStateWithAction";
import { RequestStates } from "./RequestStates";
import { SkeletonPlaceholder } from "./SkeletonPlaceholder";

const emptyImage = require("../../src/assets/images/queue_state.webp");

interface WithSubscriptionScreenStatesProps extends PropsWithChildren {
  loading: boolean;
  isEmpty: boolean;
  /** Title of the error state. Set this only if the request has failed. */
  errorTitle?: string | false;
  onRefresh?: () => void;
}

const { Item } = SkeletonPlaceholder;

function Skeleton() {
  const renderRow = (key: number) => (
    <Item key={key} flexDirection="row" marginTop={20} gap={14}>
      <Item width={56} height={56} borderRadius={6} />
      <Item gap={8} flex={1}>
        <Item width="80%" height={13} borderRadius={4} />
        <Item width="60%" height={13} borderRadius={4} />
        <Item width="40%" height={13} borderRadius={4} />
      </Item>
    </Item>
  );
  return (
    <SkeletonPlaceholder>
      <Item width="100%" height={180} borderRadius={8} />
      <Item width="70%" height={18} borderRadius={4} marginTop={16} />
      <Item width="45%" height={18} borderRadius={4} marginTop={10} />
      {[1, 2, 3].map(renderRow)}
    </SkeletonPlaceholder>
  );
}

/** Wraps the user's subscriptions. Shows a skeleton while they load, and an empty state or error if there are none. */
export function WithSubscriptionScreenStates({
  loading,
  isEmpty,
  errorTitle,
  onRefresh = () => undefined,
  children,
}: WithSubscriptionScreenStatesProps) {
  const { navigate } = useNavigation();
  const { t } = useTranslation();
  if (!loading && !isEmpty) return children;
  return (
    <RequestStates
      result={{ loader: loading, httpErrorStatus: errorTitle ? 0 : undefined }}
      skeleton={<Skeleton />}
      emptyState={
        <EmptyStateWithAction
          vector={emptyImage}
          title={t("purchase:noSubscriptions")}
          buttonText={t("common:Subscribe")}
          onPress={() => navigate("Subscribe")}
        />
      }
      errorState={errorTitle || undefined}
      onRefresh={onRefresh}
    />
  );
}

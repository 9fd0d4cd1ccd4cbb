import type { PropsWithChildren } from "react";

import { StorySkeleton } from "../collection/StorySkeleton";
import { EmptyState } from "./EmptyState";
import { WithScreenStates } from "./WithScreenStates";

const emptyStateImage = require("../../src/assets/images/queue_state.webp");

/** Wraps a list of the user's addresses. Shows a skeleton while they load, and an empty state if there are none. */
export function WithAddressScreenStates(stateProps: PropsWithChildren<{ loading?: boolean; isEmpty?: boolean }>) {
  return (
    <WithScreenStates
      {...stateProps}
      renderLoadingState={() => <StorySkeleton rowCount={3} />}
      renderEmptyState={() => <EmptyState vector={emptyStateImage} title="No Address" des="Add new address" />}
    />
  );
}

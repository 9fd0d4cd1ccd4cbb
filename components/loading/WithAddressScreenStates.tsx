import type { PropsWithChildren } from "react";

import { StorySkeleton } from "../collection/StorySkeleton";
import { EmptyState } from "./EmptyState";
import { WithScreenStates } from "./WithScreenStates";

const emptyImage = require("../../src/assets/images/queue_state.webp");

/** For lists of cards, such as addresses: the shape of what comes, or that there is none. */
export function WithAddressScreenStates(states: PropsWithChildren<{ loading?: boolean; isEmpty?: boolean }>) {
  return (
    <WithScreenStates
      {...states}
      renderLoadingState={() => <StorySkeleton rows={3} />}
      renderEmptyState={() => <EmptyState vector={emptyImage} title="No Address" des="Add new address" />}
    />
  );
}

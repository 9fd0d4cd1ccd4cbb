import { EmptyState } from "../../../components/loading/EmptyState";

const emptyStateImage = require("../../../src/assets/images/queue_state.webp");

/** Shown if no episode is selected. The texts are English in the Hindi edition, too. */
export const EmptyPlayer = () => (
  <EmptyState
    white
    fullWidth
    vector={emptyStateImage}
    title="Nothing to play next"
    des="Explore our shows and create a playlist to play next"
  />
);

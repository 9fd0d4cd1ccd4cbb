import { EmptyState } from "../../../components/loading/EmptyState";

const emptyImage = require("../../../src/assets/images/queue_state.webp");

/** The texts are English in both editions. */
export const EmptyPlayer = () => (
  <EmptyState
    white
    fullWidth
    vector={emptyImage}
    title="Nothing to play next"
    des="Explore our shows and create a playlist to play next"
  />
);

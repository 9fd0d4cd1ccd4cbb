import { web } from "../../../data/config/contacts";
import { isWebAddress } from "../../../platform/links/linkSchemes";

/** The desk enters a profile's address, or the name that it has there. */
export const profileAddress = (handle: string) =>
  isWebAddress(handle) ? handle : `${web.people}/${encodeURIComponent(handle.replace(/^@/, ""))}`;

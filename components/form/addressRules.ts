import { INDIAN_STATE_LIST } from "../../data/config/indianStates";
import { checkMobile, isDigits } from "./checks";

const PINCODE_LENGTH = 6;
/** With a country code. */
const MOBILE_LENGTH = 13;

const isState = (name: string) => INDIAN_STATE_LIST.some((state) => state.name === name);

/** The fields of a delivery address. */
export const addressRules = {
  firstName: { missing: "Please enter first name", saysEmpty: true },
  lastName: { missing: "Please enter last name", saysEmpty: true },
  mobile: {
    missing: "Please enter mobile number",
    check: checkMobile,
    accepts: (typed: string) => isDigits(typed, MOBILE_LENGTH),
    saysEmpty: true,
  },
  pincode: {
    missing: "Please enter pincode",
    check: (text: string) => (text.length === PINCODE_LENGTH ? "" : `Pincode should be ${PINCODE_LENGTH} digits long`),
    accepts: (typed: string) => isDigits(typed, PINCODE_LENGTH),
    saysEmpty: true,
  },
  flatNo: { missing: "Please enter the House / Flat / Block number", saysEmpty: true },
  fullAddress: { missing: "Please enter Address", saysEmpty: true },
  city: { missing: "Please enter city", saysEmpty: true },
  state: {
    missing: "Please select state",
    check: (name: string) => (isState(name) ? "" : "Please select a valid state"),
  },
  defaultAddress: { start: false },
} as const;

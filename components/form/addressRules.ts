import { INDIAN_STATE_LIST } from "../../data/config/indianStates";
import { checkMobile, isDigits } from "./checks";

const PINCODE_LENGTH = 6;
/** Ten digits, and up to three for a country code. */
const MAX_MOBILE_LENGTH = 13;

const isIndianState = (name: string) => INDIAN_STATE_LIST.some((state) => state.name === name);

/** Validation rules of a delivery address. */
export const addressRules = {
  firstName: { required: "Please enter first name", checksEmptyOnBlur: true },
  lastName: { required: "Please enter last name", checksEmptyOnBlur: true },
  mobile: {
    required: "Please enter mobile number",
    check: checkMobile,
    accepts: (text: string) => isDigits(text, MAX_MOBILE_LENGTH),
    checksEmptyOnBlur: true,
  },
  pincode: {
    required: "Please enter pincode",
    check: (text: string) => (text.length === PINCODE_LENGTH ? "" : `Pincode should be ${PINCODE_LENGTH} digits long`),
    accepts: (text: string) => isDigits(text, PINCODE_LENGTH),
    checksEmptyOnBlur: true,
  },
  flatNo: { required: "Please enter the House / Flat / Block number", checksEmptyOnBlur: true },
  fullAddress: { required: "Please enter Address", checksEmptyOnBlur: true },
  city: { required: "Please enter city", checksEmptyOnBlur: true },
  state: {
    required: "Please select state",
    check: (name: string) => (isIndianState(name) ? "" : "Please select a valid state"),
  },
  defaultAddress: { initialValue: false },
} as const;

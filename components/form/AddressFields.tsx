import type { ComponentProps } from "react";
import { View } from "react-native";

import { useSpacing } from "../../theme/useSpacing";
import { Text } from "../text/Text";
import { CheckBox } from "./CheckBox";
import { FloatingLabelField } from "./FloatingLabelField";
import { SelectField } from "./SelectField";
import type { Field } from "./useForm";
import type { useIndianStateSelect } from "./useIndianStateSelect";

/** Labels and keyboard settings of each text input, by field name. */
type InputPropsByName = Readonly<Record<string, Omit<ComponentProps<typeof FloatingLabelField>, keyof Field>>>;

const contactInputs = {
  firstName: {
    label: "First Name*",
    placeholder: "Example: Meher",
    autoCapitalize: "words",
    autoComplete: "given-name",
    textContentType: "givenName",
  },
  lastName: {
    label: "Last Name*",
    placeholder: "Example: Sandhu",
    autoCapitalize: "words",
    autoComplete: "family-name",
    textContentType: "familyName",
  },
  mobile: {
    label: "Mobile*",
    placeholder: "Example: 9876543210",
    keyboardType: "number-pad",
    autoComplete: "tel-national", // not "tel", which inserts a "+" that the field rejects
    textContentType: "telephoneNumber",
  },
} satisfies InputPropsByName;

const addressInputs = {
  pincode: {
    label: "Pincode*",
    placeholder: "Example: 654543",
    keyboardType: "number-pad",
    autoComplete: "postal-code",
    textContentType: "postalCode",
  },
  flatNo: { label: "House no*", placeholder: "Example: 3/343, 2nd Floor", autoCapitalize: "words" },
  fullAddress: {
    label: "Address (House Building, Street, Area)*",
    placeholder: "Example: Lotus Court, Station Road",
    multiline: true,
    autoCapitalize: "words",
    autoComplete: "street-address",
    textContentType: "fullStreetAddress",
  },
  city: {
    label: "Locality / Town*",
    placeholder: "Example: Delhi",
    autoCapitalize: "words",
    textContentType: "addressCity",
  },
} satisfies InputPropsByName;

interface SectionProps {
  title: string;
  inputProps: InputPropsByName;
  /** Value and error of each text input, by field name. Inputs without an entry aren't rendered. */
  fieldStates: Partial<Record<string, Field>>;
  editable?: boolean;
  /** Keeps the labels above the inputs. */
  staticLabel?: boolean;
}

function Section({ title, inputProps, fieldStates, ...sharedProps }: SectionProps) {
  const { space } = useSpacing();
  return (
    <>
      <Text accessibilityRole="header" variant="semiBold.h7" style={{ marginTop: space.xl }}>
        {title}
      </Text>
      {Object.entries(inputProps).map(([name, props]) => {
        const field = fieldStates[name];
        return field ? (
          <FloatingLabelField
            key={name}
            marginBottom
            accessibilityLabel={props.label.replace("*", "")}
            {...props}
            {...sharedProps}
            {...field}
            success={field.value.trim()}
          />
        ) : null;
      })}
    </>
  );
}

interface AddressFieldsProps
  extends
    Partial<Record<keyof typeof contactInputs | keyof typeof addressInputs, Field>>,
    Pick<SectionProps, "editable" | "staticLabel"> {
  /** Field in which the user selects the Indian state, such as Kerala. */
  state: ReturnType<typeof useIndianStateSelect>;
  /** Value of the checkbox "Make this my default address", which is hidden without this prop. */
  defaultAddress?: { value: boolean; onChange: () => void };
}

/** Inputs for a delivery address and its contact details. */
export function AddressFields({ state, defaultAddress, editable, staticLabel, ...fieldStates }: AddressFieldsProps) {
  const { list, value, onSelect, showSelectState, onToggle, searchKey, onSearch, ...field } = state;
  const sharedProps = { editable, staticLabel, fieldStates };
  const { space } = useSpacing();
  return (
    <>
      <Section title="CONTACT DETAILS" inputProps={contactInputs} {...sharedProps} />
      <Section title="ADDRESS" inputProps={addressInputs} {...sharedProps} />
      <SelectField
        {...field}
        marginBottom
        label="Select State"
        accessibilityLabel="Toggle State Selector"
        options={list.map(({ name }) => ({ value: name, label: name, accessibilityLabel: `Select state ${name}` }))}
        value={value}
        onSelect={onSelect}
        isOpen={showSelectState}
        onToggle={onToggle}
        search={{ searchKey, onSearch }}
        editable={editable}
      />
      {defaultAddress ? (
        <View style={{ marginTop: space.sm }}>
          <CheckBox
            label="Make this my default address"
            isOn={defaultAddress.value}
            disabled={editable === false}
            onToggle={defaultAddress.onChange}
          />
        </View>
      ) : null}
    </>
  );
}

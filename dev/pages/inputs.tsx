import { zodResolver } from "@hookform/resolvers/zod";
import { useState } from "react";
import { useForm } from "react-hook-form";
import { View } from "react-native";
import { z } from "zod";

import { DSButton } from "@/design-system/buttons/DSButton";
import { DSCheckbox } from "@/design-system/inputs/DSCheckbox";
import { DSControlledInput } from "@/design-system/inputs/DSControlledInput";
import { DSControlledPhoneInput } from "@/design-system/inputs/DSControlledPhoneInput";
import { DSInput } from "@/design-system/inputs/DSInput";
import { DSRadio } from "@/design-system/inputs/DSRadio";
import { validatePhoneNumber } from "@/design-system/inputs/phoneNumbers";
import { QuantityStepper } from "@/design-system/inputs/QuantityStepper";
import type { Range, RangeValues } from "@/design-system/inputs/rangeRules";
import { RangeSlider } from "@/design-system/inputs/RangeSlider";

import { Example } from "../kit/Example";

export const title = "Inputs";

const POLICIES = [
  "Pay at the hotel",
  "Pay now",
  "Kostenlose Stornierung bis 24 Stunden vor Anreise, danach 50 %",
];

export default function InputsPage() {
  const [text, setText] = useState("");
  const [policy, setPolicy] = useState(0);
  const [isChecked, setChecked] = useState(true);
  const [guests, setGuests] = useState(1);

  return (
    <>
      <Example title="DSInput">
        <DSInput
          label="First name"
          placeholder="Camille"
          value={text}
          onChangeText={setText}
          testID="FIRST_NAME"
        />
        <DSInput label="Password" type="password" value="secret" helperText="At least eight characters" />
        <DSInput
          label="E-Mail-Adresse für die Buchungsbestätigung"
          infoText="Dorthin schicken wir die Bestätigung und die Rechnung."
          value="camille@"
          helperText="Hint"
          error="Bitte geben Sie eine gültige E-Mail-Adresse ein, damit wir Sie erreichen können"
        />
        <DSInput label="Disabled" value="Can't be changed" isDisabled />
        <DSInput label="Price" displayCurrency placeholder="120" capitalize />
        <DSInput
          label="Promotion code"
          value="sommer"
          capitalize
          innerButton={{ label: "Apply", onPress: () => {} }}
        />
        <DSInput label="Special request" multipleLines placeholder="What can we do for you?" />
      </Example>
      <Example title="In a form">
        <Form />
      </Example>
      <Example title="DSRadio">
        {POLICIES.map((label, index) => (
          <DSRadio
            key={label}
            label={label}
            numberOfLines={2}
            value={index === policy}
            onClick={() => setPolicy(index)}
            price={index > 0 ? "89 €" : "95 €"}
            basePrice="120 €"
          />
        ))}
        <DSRadio size="small" label="Small" value onClick={() => {}} />
      </Example>
      <Example title="DSCheckbox">
        <DSCheckbox value={isChecked} onClick={setChecked} label="Send me offers for day rooms near me" />
        <DSCheckbox
          size="small"
          value={!isChecked}
          onClick={(value) => setChecked(!value)}
          label="Ich akzeptiere die Allgemeinen Geschäftsbedingungen und die Datenschutzerklärung"
        />
      </Example>
      <Example title="RangeSlider: from 45.30 to 149; close together; nothing to choose">
        <Slider range={{ min: 45.3, max: 149 }} lower={45.3} upper={149} />
        <Slider range={{ min: 0, max: 150_000 }} lower={70_000} upper={71_000} />
        <Slider range={{ min: 80, max: 80 }} lower={80} upper={80} />
      </Example>
      <Example title="QuantityStepper: from 1 to 3; disabled" isRow>
        <QuantityStepper label="Guests" value={guests} min={1} max={3} onChange={setGuests} />
        <QuantityStepper value={2} min={1} max={3} isDisabled onChange={() => {}} />
      </Example>
    </>
  );
}

function Slider({ range, ...initial }: { range: Range } & RangeValues) {
  const [values, setValues] = useState<RangeValues>(initial);
  return (
    <RangeSlider
      length={280}
      range={range}
      values={values}
      valueTexts={{ lower: `${values.lower} €`, upper: `${values.upper} €` }}
      names={{ lower: "Minimum", upper: "Maximum" }}
      onChange={setValues}
      onEnd={setValues}
    />
  );
}

function Form() {
  const [country, setCountry] = useState("FR");
  const { control, handleSubmit } = useForm({
    defaultValues: { name: "", phone: "" },
    mode: "onTouched",
    resolver: zodResolver(
      z.object({
        name: z.string().min(1, "Please enter your name"),
        phone: z.string().refine((phone) => validatePhoneNumber(phone, country), "This number isn't valid"),
      }),
    ),
  });
  return (
    <View style={{ gap: 28 }}>
      <DSControlledInput control={control} name="name" label="Name" testID="NAME" />
      <DSControlledPhoneInput
        control={control}
        name="phone"
        label="Phone"
        testID="PHONE"
        selectedCountry={country}
        onSelectCountry={setCountry}
      />
      <DSButton label="Send" onPress={handleSubmit(() => {})} />
    </View>
  );
}

import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import {
  logProfileSeeMyProfileChangePassword,
  logProfileSeeMyProfileEdit,
} from "@/analytics/events/catalogue";
import { DSLink } from "@/design-system/display/DSLink";
import { DSText } from "@/design-system/text/DSText";
import { colors } from "@/design-system/theme/tokens";

/** Which of a page's details is open for a change: one at the most. */
export interface DetailEditing<Field extends string> {
  isEditingField: Field | undefined;
  setIsEditingField: (field: Field | undefined) => void;
}

interface ProfileDetailItemProps<Field extends string> extends Partial<DetailEditing<Field>> {
  fieldName: Field;
  title: string;
  /** The value, while it isn't being changed. */
  infos?: string;
  /** Takes the value's place while it is being changed; without one it can't be. */
  editForm?: ReactNode;
  /** Runs when the guest closes the form by the row's own control. */
  discardChanges?: () => void;
}

/** One detail of the guest, which can be changed in its place. */
export function ProfileDetailItem<Field extends string>({
  fieldName,
  title,
  infos = "",
  editForm,
  isEditingField,
  setIsEditingField,
  discardChanges,
}: ProfileDetailItemProps<Field>) {
  const isEditing = isEditingField === fieldName;
  const isDisabled = isEditingField !== undefined && !isEditing;

  function press(): void {
    if (isEditing) {
      setIsEditingField?.(undefined);
      discardChanges?.();
      return;
    }
    if (fieldName === "password") logProfileSeeMyProfileChangePassword();
    else logProfileSeeMyProfileEdit();
    setIsEditingField?.(fieldName);
  }

  return (
    <View style={styles.row}>
      <View style={styles.heading}>
        <DSText typo="title4" color={isDisabled ? "shadowBlack40" : "shadowBlack"} style={styles.text}>
          {title}
        </DSText>
        {editForm && (
          <DSLink
            label={isEditing ? "common.close" : "common.edit"}
            role="button"
            isUnderlined
            disabled={isDisabled}
            onPress={press}
            style={styles.control}
          />
        )}
      </View>
      {isEditing ? (
        <View style={styles.form}>{editForm}</View>
      ) : (
        <DSText typo="body3_neutral" color={isDisabled ? "shadowBlack40" : "shadowBlack80"}>
          {infos}
        </DSText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 4, paddingVertical: 20, borderBottomWidth: 1, borderBottomColor: colors.shadowBlack10 },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 12 },
  text: { flex: 1 },
  // The link's own space at its end.
  control: { marginRight: -4 },
  form: { paddingTop: 12 },
});

import { StyleSheet, View } from "react-native";

import { DotLoader } from "@/design-system/display/DotLoader";
import { DSLink } from "@/design-system/display/DSLink";

interface NextPageFooterProps {
  isFetchingNextPage: boolean;
  isFetchNextPageError: boolean;
  onRetry: () => void;
}

/** Under a list that grows by itself: a page that comes, or that could not be had. */
export function NextPageFooter({ isFetchingNextPage, isFetchNextPageError, onRetry }: NextPageFooterProps) {
  return (
    <View style={styles.footer}>
      {isFetchingNextPage && <DotLoader />}
      {isFetchNextPageError && !isFetchingNextPage && (
        <DSLink role="button" label="search.serverError.retry" isUnderlined onPress={onRetry} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { minHeight: 10, alignItems: "center", justifyContent: "center" },
});

import { View } from "react-native";

import { FailurePage } from "@/components/pages/FailurePage";
import { MessagePage } from "@/components/pages/MessagePage";
import { colors } from "@/design-system/theme/tokens";

import { Example } from "../kit/Example";

export const title = "Messages";

const ignore = () => {};
const offline = Object.assign(new Error("No network"), { isAxiosError: true });
const screen = { height: 560, borderWidth: 1, borderColor: colors.shadowBlack10 };

export default function MessagesPage() {
  return (
    <>
      <Example title="FailurePage on a whole screen, offline, with a way back">
        <View style={screen}>
          <FailurePage error={offline} onRetry={ignore} onLeave={ignore} />
        </View>
      </Example>
      <Example title="FailurePage in a part of a screen; while it tries again">
        <FailurePage isPart onRetry={ignore} />
        <FailurePage isPart text="The reviews can't be loaded." isRetrying onRetry={ignore} />
      </Example>
      <Example title="MessagePage">
        <MessagePage
          title="Noch keine Favoriten"
          text="Tippen Sie bei einem Hotel auf das Herz, damit Sie es hier schnell wiederfinden."
          buttons={[{ label: "Unterkünfte in meiner Nähe suchen", onPress: ignore }]}
        />
      </Example>
    </>
  );
}

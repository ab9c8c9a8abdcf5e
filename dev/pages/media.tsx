import { LumivaleCarousel } from "@/design-system/media/LumivaleCarousel";
import { Picture } from "@/design-system/media/Picture";
import { useAppWindowWidth } from "@/design-system/window/AppWindow";

import { Example } from "../kit/Example";

export const title = "Pictures";

const photos = ["/photos/1.jpg", "photos/2.jpg", "", "/photos/3.jpg"].map((normal) => ({ normal }));

/** The pictures come from the local back end. */
export default function MediaPage() {
  const width = useAppWindowWidth();
  return (
    <>
      <Example title="Carousel: three photos with a path, one without">
        <LumivaleCarousel photos={photos} width={width} />
      </Example>
      <Example title="One photo">
        <LumivaleCarousel photos={photos.slice(0, 1)} width={width} height={120} />
      </Example>
      <Example title="Picture">
        <Picture path="/photos/1.jpg" width={256} style={{ width: 88, height: 88, borderRadius: 10 }} />
      </Example>
    </>
  );
}

/**
 * The few rules of the map kit's style sheet that this map needs. The bundler would put the kit's own file into the
 * page's head, where the first download waits for it.
 */
const RULES = `
.maplibregl-map { overflow: hidden; -webkit-tap-highlight-color: transparent }
.maplibregl-canvas { position: absolute; top: 0; left: 0; outline-offset: -2px }
.maplibregl-interactive { cursor: grab; user-select: none }
.maplibregl-interactive:active { cursor: grabbing }
.maplibregl-interactive, .maplibregl-interactive .maplibregl-canvas { touch-action: none }
.maplibregl-control-container { position: absolute; left: 8px; font: 10px/14px Manrope, sans-serif }
.maplibregl-ctrl-attrib { padding: 0 4px; border-radius: 4px; background: #FFFFFFB3 }
.maplibregl-ctrl-attrib a { color: inherit; text-decoration: none }
.maplibregl-ctrl-attrib-button, .maplibregl-attrib-empty { display: none }
`;

const ID = "map-styles";

export function installMapStyles(): void {
  if (document.getElementById(ID)) return;
  const element = document.createElement("style");
  element.id = ID;
  element.textContent = RULES;
  document.head.append(element);
}

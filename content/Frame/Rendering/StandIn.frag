// Replaces a material that can't be loaded.
#include "Rendering/Sprite.glsl"

void main() { show(vec4(0.25, 0.25, 0.3, 0.8) * step(length(q), 1.0)); }

// A fine line with dashes that wander along its inside, and a soft inner edge. It must not outshine what is in it: with each catch only the dashes
// and the edge grow brighter. phase: how many dashes; free: width in units, warmth.
#include "Rendering/Mark.glsl"

void main()
{
    float r = length(q), inside = step(r, 0.955);
    float dash = abs(fract(turn() * phase - time * 0.25) - 0.5), soft = fwidth(r) * phase / 6.2831853 / max(r, 0.1);
    float inner = smoothstep(0.45, 0.955, r) * inside;
    float outline = ring(r, 0.955, free.x);
    float dashes = ring(r, 0.955 - free.x * 5.5 / radius, free.x * 0.7) * smoothstep(0.30 + soft, 0.30 - soft, dash);
    float warmth = free.y;
    vec3 c = colour * (outline * 0.42 + dashes * mix(0.35, 0.9, warmth) + inner * inner * mix(0.03, 0.06, warmth));
    float calm = 0.34 * smoothstep(0.95, 0.25, r); // He and what he draws in stand out from the ground.
    o = vec4(c * strength, max(calm, (outline + dashes * 0.5) * 0.3 * strength));
}

// A thin ring with moving dashes and a soft light on its inner side. phase: number of dashes; free.x: line width in world units.
#include "Rendering/Mark.glsl"

void main()
{
    float r = length(q), inside = step(r, 0.955);
    float dash = abs(fract(turn() * phase - time * 0.25) - 0.5), soft = fwidth(r) * phase / 6.2831853 / max(r, 0.1);
    float inner = smoothstep(0.45, 0.955, r) * inside;
    float outline = ring(r, 0.955, free.x);
    float dashes = ring(r, 0.955 - free.x * 5.5 / radius, free.x * 0.7) * smoothstep(0.30 + soft, 0.30 - soft, dash);
    o = vec4(colour * (outline * 1.15 + dashes * 0.6 + inner * inner * 0.035 + 0.008 * inside) * strength, (outline + dashes * 0.5) * 0.3 * strength);
}

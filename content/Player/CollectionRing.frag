// A crisp ring with moving dashes, a second faint one, and a soft inner edge. phase: how many dashes; free.x: width in units.
#include "Rendering/Mark.glsl"

void main()
{
    float r = length(q), inside = step(r, 0.955), turned = turn();
    float dash = smoothstep(0.18, 0.22, abs(fract(turned * phase - time * 0.05) - 0.5));
    float inner = smoothstep(0.55, 0.955, r) * inside;
    float outline = ring(r, 0.955, free.x);
    float second = ring(r, 0.90, free.x * 0.6) * 0.35 * step(0.5, fract(turned * phase * 3.0 + time * 0.08));
    o = vec4(colour * (outline * (0.55 + 0.75 * dash) + second + inner * inner * 0.16 + 0.025 * inside) * strength, outline * 0.25 * strength);
}

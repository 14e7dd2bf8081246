// Around what a click would lead to: a line of light that fades inwards.
#include "Rendering/Mark.glsl"

void main()
{
    float r = length(q), inner = smoothstep(0.55, 0.96, r) * step(r, 0.96);
    o = vec4(colour * strength * (ring(r, 0.96, 0.22) + 0.22 * inner * inner), 0.0);
}

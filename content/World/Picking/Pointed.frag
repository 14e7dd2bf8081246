// A ring of light around the goal of a click.
#include "Rendering/Mark.glsl"

void main()
{
    float r = length(q), line = ring(r, 0.96, 0.28), inner = smoothstep(0.7, 0.96, r) * step(r, 0.96);
    o = strength * vec4(colour * (line + 0.12 * inner * inner), 0.6 * line);
}

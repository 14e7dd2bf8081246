// Soft waves that run outwards.
#include "Rendering/Mark.glsl"

void main()
{
    float r = length(q), k = sat(1.0 - r);
    o = vec4(colour * k * (k * 0.9 + pow(0.5 + 0.5 * sin(r * 22.0 - time * 1.6), 6.0) * 0.35) * strength, 0.0);
}

#include "Rendering/Mark.glsl"

void main()
{
    float k = sat(1.0 - length(q));
    o = vec4(0, 0, 0, k * k * (3.0 - 2.0 * k) * strength);
}

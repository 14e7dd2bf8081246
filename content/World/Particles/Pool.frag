// Light that falls on the ground.
#include "Rendering/Mark.glsl"

void main()
{
    float k = sat(1.0 - length(q));
    o = vec4(colour * k * k * strength, 0.0);
}

// Light of a particle on the ground. It ends where it becomes too faint to see, because many of them are drawn.
#include "Rendering/Mark.glsl"

void main()
{
    float k = sat(1.0 - dot(q, q));
    o = vec4(colour * k * k * strength * 0.7, 0.0);
}

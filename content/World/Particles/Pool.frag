// Light that falls on the ground. It ends where it would be too faint to be seen, since there are many of these.
#include "Rendering/Mark.glsl"

void main()
{
    float k = sat(1.0 - dot(q, q));
    o = vec4(colour * k * k * strength * 0.7, 0.0);
}

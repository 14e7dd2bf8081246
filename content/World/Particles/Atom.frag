// The ways of electrons around their nucleus. free: how many shells it has, how many electrons are left, and how far they reach.
#include "Rendering/Mark.glsl"

void main()
{
    float r = length(q) * radius / free.z, left = sat(free.y / (free.x > 2.5 ? 28.0 : 10.0));
    float ways = 0.0;
    for (float shell = 0.0; shell < free.x; shell++) ways += ring(r, (0.3 + shell) / (free.x - 0.7), 0.22);
    o = vec4(colour * ways * left * strength, 0.0);
}

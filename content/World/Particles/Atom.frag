// The orbits of electrons around their nucleus. free: number of shells, number of remaining electrons, outer radius.
#include "Rendering/Mark.glsl"

void main()
{
    float r = length(q) * radius / free.z, left = sat(free.y / (free.x > 2.5 ? 28.0 : 10.0));
    float ways = 0.0;
    for (float shell = 0.0; shell < free.x; shell++) ways += ring(r, (0.3 + shell) / (free.x - 0.7), 0.22);
    o = vec4(colour * ways * left * strength, 0.0);
}

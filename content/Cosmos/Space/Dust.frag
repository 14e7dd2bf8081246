// A grain of dust, drawn out as far as it moves while one looks.
#include "Rendering/Strand.glsl"

void main()
{
    float across = sat(1.0 - q.y * q.y), along = sat(4.0 * q.x * (1.0 - q.x));
    o = vec4(mix(from, to, q.x) * across * across * along * strength, 0.0);
}

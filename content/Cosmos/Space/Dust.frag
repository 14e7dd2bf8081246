// A grain of dust, drawn out as far as it moves while one looks.
#include "Rendering/Strand.glsl"

void main()
{
    float left = 1.0 - q.x, across = sat(1.0 - q.y * q.y), along = smoothstep(0.0, 0.12, q.x) * left * left * 1.7; // Brightest where it is now.
    o = vec4(mix(from, to, q.x) * across * across * along * strength, 0.0);
}

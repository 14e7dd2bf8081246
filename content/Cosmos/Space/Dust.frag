// A grain of dust, which becomes a streak when it moves. At rest it is a round spot.
#include "Rendering/Strand.glsl"

void main()
{
    float along = q.x * size, last = max(1.0, size - 1.0), core = clamp(along, 1.0, last); // In half widths.
    float left = 1.0 - (core - 1.0) / last, soft = sat(1.0 - (along - core) * (along - core) - q.y * q.y);
    o = vec4(mix(from, to, q.x) * soft * soft * soft * left * left * 1.6 * strength, 0.0); // Brightest at the grain itself.
}

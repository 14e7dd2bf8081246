// Four arcs around the object of the pointer or of an open card. They are not a closed ring, because such rings show the borders of objects.
#include "Rendering/Mark.glsl"

void main()
{
    float r = length(q), bracket = smoothstep(0.20, 0.18, abs(fract(turn() * 4.0 + 0.5) - 0.5));
    float line = ring(r, 0.96, 0.22) * bracket, inner = smoothstep(0.7, 0.96, r) * step(r, 0.96);
    o = strength * vec4(colour * (line + 0.12 * inner * inner), 0.6 * line);
}

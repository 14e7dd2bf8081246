// A bolt of lightning between two points. phase: number that gives each bolt its own shape.
#include "Rendering/Strand.glsl"
uniform sampler2D noise;

void main()
{
    vec2 at = vec2(q.x * 0.30 + phase * 0.37, phase * 0.71 + floor(time * 12.0) * 0.13);
    float swing = (textureLod(noise, at, 0.0).r - 0.5) * 2.2 * sin(q.x * 3.14159), off = abs(q.y - swing);
    float pastEnd = 1.0 - sat(min(q.x, 1.0 - q.x) * size); // makes the glow round at both ends
    o = vec4(mix(from, vec3(1.0), 0.2) * (0.035 / (off + 0.02) + 0.12 * exp(-off * 6.0)) * sat(1.0 - length(vec2(q.y, pastEnd))) * strength, 0.0);
}

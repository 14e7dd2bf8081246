// A line of a constellation, with the lights of ships along both sides.
#include "Rendering/Strand.glsl"
#include "Civilizations/Ships.glsl"

void main()
{
    float along = q.x * size, ends = smoothstep(0.0, 0.32, q.x) * smoothstep(1.0, 0.68, q.x), y = q.y * q.y;
    vec3 c = mix(from, to, q.x);
    vec3 light = c * (exp(-y * 900.0) * 0.20 + exp(-y * 14.0) * 0.10);
    light += mix(c, vec3(1.0, 0.92, 0.80), 0.7) * (ships(along, 0.42, 1.3, 9.0) + ships(along, -0.42, -1.1, 11.0));
    o = vec4(light * ends * strength * sat((1.0 - y) * 3.0), 0.0);
}

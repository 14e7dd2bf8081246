// Two thin spirals in opposite phases.
#include "Rendering/Strand.glsl"

float coil(float shift)
{
    float swing = sin(q.x * size * 1.8 - phase - time * 2.2 + shift) * 0.42 * pow(sat(sin(q.x * 3.14159)), 0.6);
    float k = 0.055 / (abs(q.y - swing) + 0.055);
    return k * k * 1.5;
}

void main()
{
    vec3 mixed = mix(from, to, smoothstep(0.2, 0.8, q.x));
    float edge = sat(1.0 - abs(q.y)), ends = smoothstep(0.0, 0.06, q.x) * smoothstep(1.0, 0.94, q.x);
    vec3 c = mix(from, mixed, 0.5) * coil(0.0) + mix(to, mixed, 0.5) * coil(3.1416) + mixed * 0.08;
    o = vec4(c * edge * edge * ends * strength, 0.0);
}

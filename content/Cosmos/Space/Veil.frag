// A veil of gas: threads that run along a band and end softly.
#include "Rendering/Strand.glsl"
uniform sampler2D noise;

void main()
{
    vec2 p = vec2(q.x * size * 0.11, q.y * 0.24) + phase * 17.0;
    vec3 wide = textureLod(noise, p * 0.6, 0.0).rgb;
    vec3 fine = textureLod(noise, p * vec2(0.9, 1.7) + (wide.rb - 0.5) * 0.5 + time * 0.0012, 0.0).rgb;
    float y = q.y + (wide.r - 0.5) * 1.1, soft = sat(1.0 - y * y) * sat(1.0 - q.y * q.y) * sat(4.0 * q.x * (1.0 - q.x));
    float thread = smoothstep(0.42, 1.0, fine.g * 0.72 + wide.g * 0.36);
    o = vec4((mix(from, to, fine.r) * (0.16 * wide.b + 0.5 * fine.r * fine.r * fine.r) + to * thread * thread * 1.2) * soft * soft * strength, 0.0);
}

// A beam of a neutron star: a cone of light that fades on its way.
#include "Rendering/Strand.glsl"
uniform sampler2D noise;

void main()
{
    float x = q.x, y = q.y / (0.05 + 0.95 * x), left = 1.0 - x;
    float dust = textureLod(noise, vec2(x * 0.9 - time * 0.16, q.y * 0.10 + phase * 7.0), 1.0).r;
    float cone = exp(-y * y * 5.0), heart = exp(-y * y * 60.0) * left;
    vec3 c = mix(from, to, sat(x * 2.5)) * cone * (0.35 + 1.1 * dust * dust) + from * heart * 0.8;
    o = vec4(c * left * left * sat((1.0 - q.y * q.y) * 3.0) * strength, 0.0);
}

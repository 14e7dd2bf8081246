// The front of the blast of a star: a thin bright ring with torn veils behind it. phase: share of the way outwards, from 0 to 1.
#include "Rendering/Mark.glsl"
uniform sampler2D noise;

void main()
{
    float r = length(q), left = 1.0 - phase;
    if (r > 1.0) discard;
    vec3 gusts = textureLod(noise, vec2(turn() * 3.0, r * 0.30 - phase * 0.25), 0.0).rgb;
    vec3 fine = textureLod(noise, vec2(turn() * 9.0 + gusts.r * 0.2, r * 1.3 - phase * 0.9), 0.0).rgb;
    float behind = 0.94 * phase - r - (gusts.r - 0.5) * 0.012, veils = smoothstep(0.30, 0.95, fine.g * 0.7 + gusts.g * 0.45);
    float front = exp(-behind * behind * 40000.0) * (0.15 + 1.5 * fine.r * fine.r) + 0.10 * exp(-behind * behind * 900.0);
    float wake = exp(-7.0 * max(behind, 0.0)) * smoothstep(-0.004, 0.02, behind) * veils * veils;
    vec3 c = mix(colour, vec3(1.0), 0.15) * front + colour * wake * 1.1;
    o = vec4(c * left * left * smoothstep(1.0, 0.9, r) * strength, 0.0);
}

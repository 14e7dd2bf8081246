// The jet of a grown black hole: a narrow beam that widens into wisps, with fast knots.
#include "Rendering/Strand.glsl"
uniform sampler2D noise;

void main()
{
    float x = sat(q.x), width = 0.05 + 0.75 * x * sqrt(x);
    float sway = (textureLod(noise, vec2(x * 0.45 - time * 0.010, 0.37), 2.0).r - 0.5) * 0.9 * x, y = (q.y + sway) / width;
    vec3 gas = textureLod(noise, vec2(sqrt(x) * 0.85 - time * 0.055, y * 0.09 + phase), 0.0).rgb;
    float body = exp(-y * y * 2.2), core = exp(-y * y * 26.0) * exp(-x * 3.4), left = (1.0 - x) * (1.0 - x);
    float knots = smoothstep(0.42, 0.95, gas.g);
    vec3 c = mix(from, to, sqrt(x)) * body * (0.10 + 0.9 * gas.r * gas.r + 1.3 * knots * knots) + mix(from, vec3(1.0), 0.6) * core * (0.8 + gas.r);
    o = vec4(c * left * smoothstep(0.0, 0.035, x) * sat((1.0 - q.y * q.y) * 2.0) * strength, 0.0);
}

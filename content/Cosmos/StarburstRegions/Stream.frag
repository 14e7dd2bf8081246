// A stream of stars and gas between two regions. It begins and ends as a few thin threads.
#include "Rendering/Common.glsl"
#include "Rendering/Stars.glsl"
in vec2 p;
in vec3 colour;
in float inside;
flat in float strength;
out vec4 o;
uniform sampler2D noise;
uniform float time;

void main()
{
    vec3 wide = textureLod(noise, vec2(p.x * 0.071 - time * 0.0012, p.y * 0.05 + 0.3), 0.0).rgb;
    float open = smoothstep(0.05, 0.28, inside), y = (p.y + (wide.r - 0.5) * 1.3) / mix(0.30, 1.0, open), flow = p.x - time * 0.035;
    vec3 fine = textureLod(noise, vec2(flow * 0.075, y * 0.46) + (wide.rb - 0.5) * 0.14, 0.0).rgb;
    vec3 grain = textureLod(noise, vec2(flow * 0.22, y * 0.95) + (fine.rb - 0.5) * 0.30, 0.0).rgb;
    float lit = 0.25 + 1.5 * smoothstep(0.30, 0.80, grain.r * 0.6 + grain.g * 0.4), dust = smoothstep(0.52, 0.30, grain.b * 0.5 + fine.b * 0.5);
    float thread = smoothstep(0.50, 0.98, fine.g * 0.6 + grain.g * 0.45), gas = smoothstep(0.10, 0.75, open + (fine.r + wide.b - 1.0) * 0.7);
    float band = sat(1.0 - p.y * p.y) * exp(-y * y * 6.0), begins = smoothstep(0.05, 0.16, inside);
    o = vec4(colour * band * (gas * (0.04 + 0.85 * fine.r * fine.r * lit) + begins * 1.5 * thread * thread) * (1.0 - 0.75 * dust), 0.0);
    vec3 light = starlight(stars(vec2(flow, p.y) * 4.3, 0.70, 0.085)) * 5.0 + starlight(stars(vec2(flow + 7.0, p.y) * 15.0, 0.55, 0.17)) * 2.2;
    o.rgb += mix(light, colour * dot(light, vec3(0.5)), 0.35) * band * begins;
    o.rgb *= strength;
}

// A river of stars and gas.
#include "Rendering/Common.glsl"
#include "Rendering/Stars.glsl"
in vec2 p;
in vec3 colour;
out vec4 o;
uniform sampler2D noise;
uniform float time;

void main()
{
    vec3 wide = textureLod(noise, vec2(p.x * 0.071 - time * 0.0012, p.y * 0.05 + 0.3), 0.0).rgb;
    float y = p.y + (wide.r - 0.5) * 1.3, flow = p.x - time * 0.035;
    vec3 fine = textureLod(noise, vec2(flow * 0.075, y * 0.46) + (wide.rb - 0.5) * 0.14, 0.0).rgb;
    float band = sat(1.0 - p.y * p.y) * exp(-y * y * 6.0), thread = smoothstep(0.50, 0.98, fine.g);
    vec3 light = colour * band * (0.06 + 0.80 * fine.r * fine.r + 1.7 * thread * thread);
    vec2 dots = stars(vec2(flow, p.y) * 9.0, 0.62, 0.13), dust = stars(vec2(flow + 7.0, p.y) * 21.0, 0.55, 0.17);
    light += mix(colour, vec3(max(colour.r, max(colour.g, colour.b))), 0.6) * (dots.x * 3.2 + dust.x * 1.5) * band;
    o = vec4(light, 0.0);
}

// A hole in the plasma that makes a wonder below visible. colour: light from below; free: where the noise is read, and the middle.
#include "Rendering/Mark.glsl"
#include "Wonders/Glass.glsl"
uniform vec3 deepColour;

void main()
{
    vec2 n = textureLod(noise, q * 0.11 + free.xy + time * vec2(0.0011, -0.0008), 0.0).rg;
    float r = length(q) + (n.r - 0.5) * 0.55, end = smoothstep(1.0, 0.8, length(q));
    float open = smoothstep(0.90, 0.42, r) * end, brim = exp(-pow((r - 0.70) * 6.5, 2.0)) * end;
    vec3 c = deepColour * open + colour * (brim * (0.02 + 0.20 * n.g * n.g) + 0.05 * open * exp(-dot(q, q) * 5.0));
    float cover = 0.93 * open * strength;
    o = vec4(c * strength + lightOfBorder(free.zw + q * radius) * cover, cover);
}

// The ground below a wonder, with light in its cracks. colour: colour of the light; free: where the noise is read, and the middle.
#include "Rendering/Mark.glsl"
#include "Wonders/Glass.glsl"

void main()
{
    vec2 wide = textureLod(noise, q * 0.17 + free.xy, 0.0).rg, fine = textureLod(noise, q * 0.42 + free.yx, 0.0).rg;
    float r = length(q), cover = smoothstep(0.95, 0.50, r + (wide.r - 0.5) * 0.8) * smoothstep(1.0, 0.8, r) * strength;
    if (cover <= 0.0) discard;
    float crack = smoothstep(0.50, 0.95, fine.g * 0.75 + wide.g * 0.35), heart = exp(-r * r * 9.0);
    vec3 c = colour * (0.02 + 0.10 * fine.r * fine.r + crack * crack * (0.25 + 1.9 * heart) + 0.65 * heart);
    vec2 p = free.zw + q * radius;
    o = vec4((c + (c * 0.6 + seamColour) * seam(p) * 0.5 + lightOfBorder(p)) * cover, (0.08 + 0.6 * heart) * cover);
}

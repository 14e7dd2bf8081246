// One of many overlapping pieces of a cold cloud. free.xy: place in the pattern of the gas; free.z: size of the piece in the same units.
#include "Rendering/Sprite.glsl"
uniform sampler2D noise;

void main()
{
    float soft = 1.0 - dot(q, q);
    if (soft < 0.0) discard;
    vec2 p = free.xy + q * free.z;
    vec3 wide = textureLod(noise, p * 0.45 + phase * 0.0003, 0.0).rgb;
    vec3 fine = textureLod(noise, p * 1.25 + (wide.rb - 0.5) * 0.55, 0.0).rgb;
    float gas = smoothstep(0.30, 0.85, fine.r * 0.5 + wide.r * 0.5), thread = smoothstep(0.45, 1.0, fine.g * 0.7 + wide.g * 0.35);
    vec3 c = colour * (0.08 + gas * gas * 0.8) + mix(colour, vec3(0.9, 0.8, 1.0), 0.4) * thread * thread * thread * 1.6;
    show(vec4(c * (1.0 - 0.8 * smoothstep(0.50, 0.28, fine.b)) * soft * soft * glow, 0.0));
}

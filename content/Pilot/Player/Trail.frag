// A hot thread behind the pilot that dissolves into wisps. These stay where the pilot has passed.
#include "Rendering/Common.glsl"
in float across, strength;
in vec2 place;
out vec4 o;
uniform sampler2D noise;
uniform vec3 edgeColour, coreColour;

void main()
{
    float left = sqrt(sat(strength * 2.0)), age = 1.0 - left, x = across * across;
    vec3 wide = textureLod(noise, place * 0.021, 0.0).rgb;
    vec3 fine = textureLod(noise, place * 0.052 + (wide.rb - 0.5) * 0.3, 0.0).rgb;
    float bent = across + (wide.r - 0.5) * 1.5 * age;
    float thread = exp(-bent * bent * mix(5.0, 16.0, left)) * left * left;
    float wisp = smoothstep(0.25 + 0.45 * age, 0.85, fine.g * 0.75 + wide.g * 0.35) * sat(1.0 - x) * sat(age * 4.0);
    o = vec4((coreColour * thread * 0.75 + mix(edgeColour, coreColour, wisp * wisp) * wisp * 1.3 + edgeColour * sat(1.0 - x) * 0.10) * strength * 1.6, 0.0);
}

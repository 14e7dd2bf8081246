// The inside of a wormhole, with passing walls of plasma and a light at the end.
#include "Rendering/Common.glsl"
in vec2 q;
flat in vec2 moved; // distance flown, and closeness of the end from 0 to 1
out vec4 o;
uniform sampler2D noise;
uniform float time;
uniform vec3 deepColour, wallColour, hotColour, endColour;

void main()
{
    // Moves distant parts aside, so that the tunnel seems to wind.
    float away = length(q);
    vec2 p = q - 0.16 * vec2(sin(time * 1.7), cos(time * 1.3)) * exp(-away * 2.0);
    float r = length(p) + 0.015;
    float depth = -log(r);
    float around = atan(p.y, p.x) / 6.2831853 + depth * 0.10 + time * 0.04;
    vec2 wall = vec2(around * 2.0, depth * 0.42 + moved.x);
    vec4 wide = textureLod(noise, wall, 1.0);
    vec4 fine = textureLod(noise, wall * vec2(2.0, 1.7) + (wide.rb - 0.5) * 0.25, 1.0);
    float veins = pow(fine.g, 3.0) * smoothstep(0.35, 0.75, wide.r);
    float streaks = pow(textureLod(noise, vec2(around * 7.0, depth * 0.10 + moved.x * 1.6), 1.0).r, 6.0);
    float light = smoothstep(1.5, 0.1, r);
    vec3 c = deepColour + wallColour * (0.25 + 0.9 * wide.r) * (0.25 + 0.75 * light);
    c += hotColour * veins * 1.4 + endColour * streaks * 2.2 * light;
    c += endColour * (0.05 + 0.6 * moved.y) * exp(-r * r * 22.0 / (1.0 + 8.0 * moved.y)) * 3.0;
    o = vec4(c, 1.0);
}

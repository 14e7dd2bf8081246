// The light of something that has just begun to shine: a flash, and threads that fly outwards with a glowing front. free.x: age, from 0 to 1.
#include "Rendering/Sprite.glsl"
uniform sampler2D noise;

void main()
{
    float r = length(q), age = free.x, left = 1.0 - age;
    if (r > reach) discard;
    float turned = atan(q.y, q.x) / 6.2831853, front = 0.06 + 0.86 * (1.0 - left * left * left);
    vec3 gusts = textureLod(noise, vec2(turned * 3.0 + free.y, r * 0.16 - age * 0.20), 0.0).rgb;
    vec3 fine = textureLod(noise, vec2(turned * 9.0 + gusts.r * 0.25, r * 0.45 - age * 0.55 + free.y), 0.0).rgb;
    float behind = front - r - (gusts.r - 0.5) * 0.22 * front;
    float shell = exp(-behind * behind * mix(900.0, 110.0, age)) + 0.35 * exp(-max(behind, 0.0) * 7.0) * smoothstep(-0.03, 0.03, behind);
    float threads = smoothstep(0.35, 0.95, fine.g * 0.7 + gusts.g * 0.4);
    vec3 hot = mix(colour, vec3(1.0), 0.45 * left * left);
    vec3 c = hot * shell * (0.10 + 1.5 * threads * threads + 0.3 * fine.r * fine.r) * left * left;
    c += mix(colour, vec3(1.0), 0.6) * exp(-r * r * 90.0) * 1.4 * exp(-age * 9.0) + colour * exp(-r * r * 9.0) * 0.45 * exp(-age * 6.0);
    show(vec4(c * glow * smoothstep(1.0, 0.75, r), 0.0));
}

// Another galaxy, far below: two arms of young stars around an old, warm middle. colour: of the arms; free: how flat it looks, how it is turned, and a number of its own.
#include "Rendering/Sprite.glsl"
uniform sampler2D noise;

void main()
{
    if (dot(q, q) > 1.0) discard;
    vec2 p = mat2(cos(free.y), -sin(free.y), sin(free.y), cos(free.y)) * q / vec2(1.0, free.x);
    float r = length(p), depth = log(max(r, 0.02)), around = atan(p.y, p.x) / 6.2831853;
    vec3 wide = textureLod(noise, p * 0.35 + free.z * 5.0, 0.0).rgb;
    vec3 fine = textureLod(noise, vec2(around * 2.0 + depth * 0.62, depth * 0.5 + free.z) + (wide.rb - 0.5) * 0.2, 0.0).rgb;
    float arms = 0.5 + 0.5 * cos(around * 12.5663706 + depth * 3.9 + free.z * 9.0 + (wide.b - 0.5) * 1.6);
    float disc = smoothstep(1.0, 0.20, r), middle = exp(-r * r * 60.0) + 0.22 * exp(-r * 8.0);
    float lane = smoothstep(0.62, 0.36, fine.b) * smoothstep(0.08, 0.25, r);
    vec3 c = colour * disc * disc * (0.08 + arms * arms * (0.4 + 1.6 * fine.r * fine.r)) * (1.0 - 0.7 * lane);
    c += vec3(1.0, 0.30, 0.45) * disc * arms * smoothstep(0.62, 0.9, fine.r) * 0.7;
    c += vec3(1.0, 0.72, 0.42) * middle * 1.1;
    o = vec4(c * glow, 0.0);
}

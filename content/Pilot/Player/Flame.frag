#include "Rendering/Common.glsl"
in vec2 q;
flat in vec3 colour;
flat in float strength, phase;
out vec4 o;
uniform float time;

void main()
{
    float flicker = 1.0 + 0.10 * sin(time * 37.0 + phase) + 0.06 * sin(time * 61.0 + phase * 2.0 + q.y * 9.0);
    float y = q.y / flicker, width = mix(0.50, 0.30, sat(y)) * (1.0 + 0.10 * sin(y * 14.0 - time * 30.0 + phase) * y);
    float fade = sat(1.0 - y);
    float f = exp(-q.x * q.x / (width * width) * 2.6) * smoothstep(0.0, 0.14, y) * fade * fade * smoothstep(1.0, 0.7, abs(q.x));
    o = vec4(mix(colour, vec3(1.2, 1.5, 1.7), f * f * sat(1.0 - y * 2.4)) * f * strength, f * 0.15);
}

#include "Rendering/Common.glsl"
in vec2 q;
flat in vec3 colour;
flat in float strength, phase;
out vec4 o;
uniform float time;

void main()
{
    float flicker = 1.0 + 0.10 * sin(time * 37.0 + phase) + 0.06 * sin(time * 61.0 + phase * 2.0 + q.y * 9.0);
    float y = q.y / flicker, width = mix(0.62, 0.16, sat(y)) * (1.0 + 0.12 * sin(y * 18.0 - time * 40.0 + phase) * y);
    float f = exp(-q.x * q.x / (width * width) * 2.4) * smoothstep(0.0, 0.10, y) * pow(sat(1.0 - y), 1.3) * smoothstep(1.0, 0.8, abs(q.x));
    o = vec4(mix(colour, vec3(1.4, 1.5, 1.6), pow(f, 1.6) * sat(1.0 - y * 2.2)) * f * strength, f * 0.2);
}

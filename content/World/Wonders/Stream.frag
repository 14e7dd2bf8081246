// Light that streams over a surface. finish: position around or along the surface, and depth; glow: visibility from 0 to 1.
#include "Rendering/Solid.glsl"
#include "Wonders/Glass.glsl"
uniform vec2 grain, flow;  // density and speed of the streams
uniform vec3 topColour;

void main()
{
    vec2 at = finish * grain, fine = textureLod(noise, at - time * flow, 0.0).rg, wide = textureLod(noise, at * 2.0 + 0.3 - time * flow * 1.6, 0.0).rg;
    float thread = smoothstep(0.40, 0.95, fine.g * 0.75 + wide.g * 0.35), up = 1.0 - finish.y;
    float ends = smoothstep(0.0, 0.16, finish.y) * smoothstep(1.0, 0.7, finish.y);
    vec3 c = mix(paint.rgb, topColour, up * up) * (thread * thread * 0.6 + 0.03 * wide.r) * ends;
    o = vec4(awake(c, place.xz) * glow, 0.25 * ends * thread * glow);
}

// A string of dark glass with light running through it. paint: colour; finish: position along the string; glow: visibility from 0 to 1.
#include "Rendering/Solid.glsl"
#include "Wonders/Glass.glsl"
uniform float pulses, speed, depth; // depth: where the string disappears in the dark

void main()
{
    // The string appears piece by piece.
    if (glow < 0.3 && glow < 0.3 * textureLod(noise, place.xz * 0.011 + place.y * 0.007, 0.0).r) discard;
    vec3 n = normalize(facing), v = normalize(eye - place);
    float edge = 1.0 - sat(abs(dot(n, v))), lit = sat(dot(n, lamp) * 0.6 + 0.4);
    edge *= edge;
    float run = fract(finish.x * pulses - time * speed), left = 1.0 - run, pulse = left * left * left * left * smoothstep(0.0, 0.35, run) * 2.0;
    vec3 base = paint.rgb, c = base * (0.03 + 0.26 * lit * lit * lit) + (base * 0.8 + 0.02) * edge * 0.75;
    c += (base * 1.6 + 0.10) * pulse + (base * 0.9 + 0.06) * pow(sat(dot(n, normalize(lamp + v))), 50.0) * 0.7;
    o = vec4(throughGlass(c * smoothstep(-depth, -0.2 * depth, place.y), place, eye, time, glow), 1.0);
}

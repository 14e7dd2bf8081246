// The gas that a white dwarf has shed: a soft ball of light within a broken ring, and thin gas that streams outwards. free: colour near the star, own number,
// which also chooses the form (a ring or two wings) and the colour of the outer gas.
#include "Rendering/Sprite.glsl"
uniform sampler2D noise;

float bell(float x) { return exp(-x * x); }

void main()
{
    float far = length(q);
    if (far > reach) discard;
    float lean = free.w * 6.2831853, form = fract(free.w * 5.3), hue = fract(free.w * 9.7);
    vec2 p = mat2(cos(lean), -sin(lean), sin(lean), cos(lean)) * q;
    vec3 edge = hue < 0.3 ? colour : hue < 0.55 ? vec3(0.62, 0.16, 1.0) : hue < 0.8 ? vec3(0.08, 0.62, 0.62) : vec3(1.0, 0.36, 0.08);

    // Wings are wide along one axis and close to the star across it.
    float side = p.x * p.x / (far * far + 0.02), r = far / (form > 0.35 && form < 0.72 ? 0.50 + 0.62 * side : 0.92);
    vec3 wide = textureLod(noise, p * 0.30 + free.w * 3.0 + phase * 0.0012, 0.0).rgb;
    vec3 fine = textureLod(noise, p * 0.85 + free.w + (wide.rb - 0.5) * 0.5, 0.0).rgb;
    float around = atan(p.y, p.x) / 6.2831853;
    float rays = textureLod(noise, vec2(around * 3.0 + (wide.r - 0.5) * 0.25, far * 0.22 - phase * 0.003), 1.0).g;

    r += (wide.r - 0.5) * 0.16;
    float thread = smoothstep(0.38, 0.95, fine.g * 0.68 + wide.g * 0.36);
    float ball = bell(r * 2.0), ring = bell((r - 0.62) * 4.6), veil = bell((r - 0.86) * 3.2);
    vec3 c = free.rgb * ball * (0.16 + 0.40 * fine.r);
    c += mix(free.rgb, mix(vec3(1.0, 0.62, 0.30), edge, 0.4), smoothstep(0.45, 0.80, r)) * ring * (0.08 + 0.34 * fine.r * fine.r + 1.5 * thread * thread);
    c += edge * veil * (0.05 + 1.5 * rays * rays * rays + 0.5 * thread * thread);
    show(vec4(c * glow * smoothstep(reach, reach * 0.62, far), 0.0));
}

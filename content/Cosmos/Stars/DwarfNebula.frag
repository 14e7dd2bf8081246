// The gas that a white dwarf has shed: a glowing shell with knots that point outwards. free: colour near the star, own number, which also chooses the form of
// the shell (round or two lobes) and the colour of its edge.
#include "Rendering/Sprite.glsl"
uniform sampler2D noise;

void main()
{
    if (length(q) > reach) discard;
    float lean = free.w * 6.2831853, form = fract(free.w * 5.3), hue = fract(free.w * 9.7);
    vec2 p = mat2(cos(lean), -sin(lean), sin(lean), cos(lean)) * q * vec2(1.0, 1.16);
    float r = length(p), side = p.x / max(r, 0.001);
    float lobes = side * side;
    vec3 wide = textureLod(noise, p * 0.21 + free.w * 3.0 + phase * 0.0012, 0.0).rgb;
    vec3 fine = textureLod(noise, p * 0.62 + free.w + (wide.rb - 0.5) * 0.4, 0.0).rgb;
    float waist = form > 0.35 && form < 0.72 ? 0.52 + 0.66 * lobes : 1.0;
    float far = r / waist + (wide.r - 0.5) * 0.22 + (fine.b - 0.5) * 0.12;
    vec3 edge = hue < 0.3 ? colour : hue < 0.55 ? vec3(0.62, 0.16, 1.0) : hue < 0.8 ? vec3(0.08, 0.72, 0.52) : vec3(1.0, 0.42, 0.08);

    float ring = exp(-(far - 0.66) * (far - 0.66) * 52.0), rim = exp(-(far - 0.86) * (far - 0.86) * 90.0);
    float inner = smoothstep(0.72, 0.30, far) * smoothstep(0.0, 0.45, r), outer = smoothstep(0.66, 0.80, far) * smoothstep(1.28, 0.84, far);
    float thread = smoothstep(0.40, 0.92, fine.g * 0.65 + wide.g * 0.40);
    vec3 gold = vec3(1.15, 0.62, 0.20);
    vec3 c = free.rgb * inner * (0.10 + 0.30 * fine.r);
    c += mix(free.rgb, mix(gold, edge, 0.35), smoothstep(0.56, 0.76, far)) * ring * (0.12 + 0.55 * fine.r * fine.r + 0.9 * thread * thread);
    c += edge * rim * (0.14 + 0.8 * thread * thread);
    if (outer > 0.0)
    {
        float around = atan(p.y, p.x) / 6.2831853, knots = textureLod(noise, vec2(around * 4.0 + wide.r * 0.22, r * 0.30 - phase * 0.002), 0.0).g;
        c += edge * outer * (0.05 + 1.1 * knots * knots * knots * (0.3 + fine.r));
    }

    show(vec4(c * glow * smoothstep(reach, reach * 0.8, length(q)), 0.0));
}

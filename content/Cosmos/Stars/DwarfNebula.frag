// The gas that a white dwarf has shed: a glowing ring with knots that point outwards. free: colour near the star, own number.
#include "Rendering/Sprite.glsl"
uniform sampler2D noise;

void main()
{
    if (length(q) > reach) discard;
    float lean = free.w * 6.2831853;
    vec2 p = mat2(cos(lean), -sin(lean), sin(lean), cos(lean)) * q * vec2(1.0, 1.16);
    float r = length(p);
    vec3 wide = textureLod(noise, p * 0.21 + free.w * 3.0 + phase * 0.0012, 0.0).rgb;
    vec3 fine = textureLod(noise, p * 0.62 + free.w + (wide.rb - 0.5) * 0.4, 0.0).rgb;
    float far = r + (wide.r - 0.5) * 0.22 + (fine.b - 0.5) * 0.12;

    float ring = exp(-(far - 0.66) * (far - 0.66) * 52.0), rim = exp(-(far - 0.86) * (far - 0.86) * 90.0);
    float inner = smoothstep(0.72, 0.30, far) * smoothstep(0.0, 0.45, r), outer = smoothstep(0.66, 0.80, far) * smoothstep(1.28, 0.84, far);
    float thread = smoothstep(0.40, 0.92, fine.g * 0.65 + wide.g * 0.40);
    vec3 gold = vec3(1.15, 0.62, 0.20);
    vec3 c = free.rgb * inner * (0.10 + 0.30 * fine.r);
    c += mix(free.rgb, gold, smoothstep(0.56, 0.76, far)) * ring * (0.12 + 0.55 * fine.r * fine.r + 0.9 * thread * thread);
    c += colour * rim * (0.14 + 0.8 * thread * thread);
    if (outer > 0.0)
    {
        float around = atan(p.y, p.x) / 6.2831853, knots = textureLod(noise, vec2(around * 4.0 + wide.r * 0.22, r * 0.30 - phase * 0.002), 0.0).g;
        c += colour * outer * (0.05 + 1.1 * knots * knots * knots * (0.3 + fine.r));
    }

    show(vec4(c * glow * smoothstep(reach, reach * 0.8, length(q)), 0.0));
}

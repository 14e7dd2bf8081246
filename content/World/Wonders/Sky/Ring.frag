// A ring of young blue stars around an old golden core.
#include "Wonders/Sky/Gas.glsl"

void main()
{
    vec2 p = mat2(0.88, 0.47, -0.47, 0.88) * q * vec2(1.0, 1.55);
    float r = length(p), turned = atan(p.y, p.x) / circle - phase * (0.0012 + 0.004 * free.w), depth = log(max(r, 0.05));
    vec3 wide = gas(vec2(turned * 2.0 + depth * 0.5, r * 0.5)), fine = gas(vec2(turned * 5.0 + depth * 1.2, r * 1.7) + (wide.rb - 0.5) * 0.2);
    float far = r + (wide.r - 0.5) * 0.14, band = bell(far - 0.70, 0.105), knots = smoothstep(0.62, 0.90, fine.r * 0.7 + wide.b * 0.4);
    vec3 c = colour * band * (0.18 + 1.5 * fine.r * fine.r * wide.g + 1.2 * threads(wide, fine)) + vec3(1.2, 0.35, 0.75) * band * knots * 1.1;
    c += vec3(0.9, 1.1, 1.5) * bell(far - 0.64, 0.035) * fine.g * fine.g * 1.2;
    c += free.rgb * (bell(r, 0.055) * 2.0 + exp(-r * 13.0) * 1.3 + exp(-r * 5.0) * 0.16);
    glowAs(c, band * 0.25);
}

// Lace: threads of gas from a star that exploded long ago, lit by its remains.
#include "Wonders/Sky/Gas.glsl"

void main()
{
    vec2 p = mat2(0.80, 0.60, -0.60, 0.80) * q * vec2(1.0, 1.35);
    vec3 wide = gas(p * 0.33 + 0.25);
    float r = length(p) + (wide.r - 0.5) * 0.40;
    vec3 net = gas(p * 0.72 + (wide.rb - 0.5) * 0.55 + phase * 0.0006), fine = gas(p * 1.5 + (net.rb - 0.5) * 0.35 - phase * 0.0008);
    float body = smoothstep(0.86, 0.50, r), line = smoothstep(0.52, 0.95, net.g * 0.72 + fine.g * 0.34);
    float wave = 0.5 + 0.5 * sin(length(p) * 22.0 - phase * (1.2 + 1.5 * step(0.5, free.w)));
    vec3 c = free.rgb * bell(r, 0.42) * (0.16 + 0.45 * fine.r * fine.r + 0.10 * wave * wave);
    c += mix(colour, vec3(1.0, 0.16, 0.22), smoothstep(0.35, 0.80, r)) * body * line * (0.75 + 1.6 * line * line) * (0.8 + 0.35 * fine.r);
    float heart = length(p);
    c += vec3(0.8, 1.0, 1.4) * (bell(heart, 0.020) * 2.6 + bell(heart, 0.08) * 0.45);
    glowAs(c, body * 0.25 * net.r);
}

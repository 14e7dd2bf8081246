// A beating heart of gas around a group of young stars.
#include "Wonders/Sky/Gas.glsl"
#include "Rendering/Stars.glsl"

void main()
{
    float beat = pow(0.5 + 0.5 * sin(phase * 1.9), 6.0);
    vec2 p = mat2(0.98, 0.20, -0.20, 0.98) * q * (1.28 - (0.02 + 0.07 * free.w) * beat) + vec2(0.0, 0.06);
    vec3 wide = gas(q * 0.36 + 0.15), fine = gas(q * 1.0 + (wide.rb - 0.5) * 0.42 + phase * 0.0007);
    vec2 h = p + (wide.rb - 0.5) * 0.12 + (fine.rb - 0.5) * 0.07;
    h.y = h.y * 1.08 - 0.62 * abs(h.x) * (1.35 - abs(h.x) * 0.9);
    float far = length(h) / 0.66, rim = bell(far - 0.90, 0.085), body = smoothstep(0.98, 0.70, far), outside = smoothstep(1.45, 0.95, far) * (1.0 - body);
    float thread = threads(wide, fine);
    vec3 c = colour * rim * (0.08 + 1.3 * fine.r * fine.r + 1.1 * thread) + mix(colour, vec3(1.0, 0.8, 0.8), 0.5) * rim * thread * thread * 1.6;
    c += body * (colour * vec3(0.35, 0.2, 1.2) * 0.16 * fine.r + free.rgb * (thread * 0.55 + exp(-far * far * 9.0) * (0.30 + 0.35 * beat)));
    c += mix(free.rgb, vec3(1.0), 0.5) * stars(p * 21.0 + 3.0, 0.60, 0.15).x * smoothstep(0.80, 0.15, far) * 1.2;
    c += colour * vec3(0.6, 0.3, 1.3) * outside * wide.r * fine.r * 0.5;
    glowAs(c, 0.35 * rim * fine.r + 0.25 * body);
}

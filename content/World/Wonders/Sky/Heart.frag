// A heart of gas around a nest of young stars. It beats.
#include "Wonders/Sky/Gas.glsl"

void main()
{
    float beat = pow(0.5 + 0.5 * sin(phase * (1.1 + 1.4 * step(0.5, free.w))), 6.0);
    vec2 p = mat2(0.98, 0.20, -0.20, 0.98) * q * (1.30 - (0.03 + 0.07 * free.w) * beat) + vec2(0.0, 0.06);
    vec3 wide = gas(q * 0.36 + 0.15), fine = gas(q * 1.0 + (wide.rb - 0.5) * 0.42 + phase * 0.0007);
    vec2 h = p + (wide.rb - 0.5) * 0.20 + (fine.rb - 0.5) * 0.08;
    h.y = h.y * 1.08 - 0.62 * abs(h.x) * (1.35 - abs(h.x) * 0.9);
    float far = length(h) / 0.66, rim = bell(far - 0.90, 0.11), body = smoothstep(0.98, 0.60, far), outside = smoothstep(1.55, 0.95, far) * (1.0 - body);
    vec3 c = colour * rim * (0.30 + 1.1 * fine.r * fine.r + 1.6 * threads(wide, fine));
    c += mix(colour, free.rgb, smoothstep(0.85, 0.25, far)) * body * (0.10 + 0.5 * fine.r * fine.g + 0.16 * beat);
    c += colour * vec3(0.6, 0.3, 1.3) * outside * wide.r * fine.r * 0.45;
    glowAs(c, 0.40 * rim * fine.r + 0.2 * body);
}
